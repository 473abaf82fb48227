namespace Kavora.Client;

/// <summary>Who this device is.</summary>
public sealed class Plugin : Component
{
    public Plugin(Node node)
        : base(node)
    {
    }

    public static Plugin? Instance { get; private set; }

    /// <summary>The device's identifier, sent wherever the client names the device.</summary>
    public static string UUID() => App.World.Device.UniqueId.Replace(":", "").Replace(" ", "").Replace("-", "").Replace("\n", "");

    public static string BundleVersion() => App.World.Device.VersionCode.ToString(System.Globalization.CultureInfo.InvariantCulture);

    protected override void OnCreated() => Instance = this;

    protected override void OnFirstFrame() => World.Log.Info($"Plugin =  {this}");
}
