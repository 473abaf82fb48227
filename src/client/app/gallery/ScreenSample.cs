/*
 * Lays out a grid of buttons in the constructor and starts the systems behind them in OnCreated. A
 * press goes through UIControlSystem.Current, which is read only then, so the buttons can be made
 * before that system exists.
 */
namespace Kavora.Client;

/// <summary>A button for each feature screen, to open it without the game around it.</summary>
public sealed class ScreenSample : Component
{
    private const int Columns = 4;

    public ScreenSample(Node node)
        : base(node)
    {
        PanelKit.Night(node);
        int place = 0;
        foreach (var type in Enum.GetValues<UIControl>().Skip(1))
        {
            string name = type.ToString().Replace('_', ' ');
            // Place 5 is column 1 of row 1, so it stands at x 334 and y 136.
            ButtonKit.Long(node, Tone.Purple, name, 24 + place % Columns * 310, 24 + place / Columns * 112, 300, 96, () => UIControlSystem.Current!.CallUI(type), 26);
            place++;
        }
    }

    protected override void OnCreated()
    {
        App.Begin(World);
        // These nodes hang under Lasting and not under this sample's node.
        _ = new AddressableSystem(new Node(World.Scenes.Lasting, "content"));
        _ = new SoundSystemCommon(new Node(World.Scenes.Lasting, "sounds"));
        PopupLayers.Install();
        _ = new UIControlSystem(ScreenManagers.All);
    }
}
