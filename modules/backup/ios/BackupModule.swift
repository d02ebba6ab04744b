import ExpoModulesCore

/// An iPhone backs up all documents; what can be loaded again has no place there.
public class BackupModule: Module {
  public func definition() -> ModuleDefinition {
    Name("Backup")

    Function("leaveOut") { (file: URL) throws -> Void in
      var url = file
      var values = URLResourceValues()
      values.isExcludedFromBackup = true
      try url.setResourceValues(values)
    }
  }
}
