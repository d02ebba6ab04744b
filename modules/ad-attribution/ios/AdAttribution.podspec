Pod::Spec.new do |s|
  s.name           = 'AdAttribution'
  s.version        = '1.0.0'
  s.summary        = 'The ad-services token of iOS'
  s.license        = 'UNLICENSED'
  s.author         = 'Wiggleloom'
  s.homepage       = 'https://web.example.test'
  s.platforms      = { :ios => '16.4' }
  s.swift_version  = '5.9'
  s.source         = { git: '' }
  s.static_framework = true

  s.dependency 'ExpoModulesCore'
  s.frameworks = 'AdServices'

  s.source_files = '**/*.swift'
  s.pod_target_xcconfig = { 'DEFINES_MODULE' => 'YES' }
end
