import AdServices
import ExpoModulesCore

/// Apple's token that tells a server which advertisement led to the installation.
public class AdAttributionModule: Module {
  public func definition() -> ModuleDefinition {
    Name("AdAttribution")

    AsyncFunction("token") { () throws -> String in
      try AAAttribution.attributionToken()
    }
  }
}
