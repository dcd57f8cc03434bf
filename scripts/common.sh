# Shared by play, test and dev.
export DOTNET_NOLOGO=1 DOTNET_CLI_TELEMETRY_OPTOUT=1

# build PROJECT debug|release: silent unless it fails.
build() {
    local output
    output=$(dotnet build "$1" --configuration "${2^}" --verbosity quiet -clp:NoSummary 2>&1) || { awk '!seen[$0]++' <<<"$output" >&2; return 1; }
}
