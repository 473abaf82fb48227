/*
 * Reads each flag from App.Profile at every access, so these are run-time values and not
 * compile-time symbols. IsTestEnvironment alone combines two of them: a developer build or the
 * editor is enough.
 */
namespace Kavora.Client;

/// <summary>The build flags.</summary>
public static class GlobalDefine
{
    public static bool GAME_DEBUG => App.Profile.IsDeveloperBuild;

    public static bool HOST_ANDROID => App.Profile.IsAndroid;

    public static bool HOST_IOS => App.Profile.IsIos;

    public static bool HOST_EDITOR => App.Profile.IsEditor;

    public static bool WETEST_SDK => App.Profile.HasDeviceTesting;

    public static bool LOAD_LOCAL_CATALOG => App.Profile.LoadsLocalCatalog;

    public static bool ASSET_BUNDLE_TEST => App.Profile.UsesTestAssets;

    public static bool SELF_TEST => App.Profile.UsesOwnAssets;

    public static bool IsTestEnvironment() => GAME_DEBUG || HOST_EDITOR;
}
