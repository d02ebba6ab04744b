Pod::Spec.new do |s|
  s.name           = 'Backup'
  s.version        = '1.0.0'
  s.summary        = 'Leaves files out of the backups of iPhones'
  s.license        = 'UNLICENSED'
  s.author         = 'Wiggleloom'
  s.homepage       = 'https://web.example.test'
  s.platforms      = { :ios => '16.4' }
  s.swift_version  = '5.9'
  s.source         = { git: '' }
  s.static_framework = true

  s.dependency 'ExpoModulesCore'

  s.source_files = '**/*.swift'
  s.pod_target_xcconfig = { 'DEFINES_MODULE' => 'YES' }
end
