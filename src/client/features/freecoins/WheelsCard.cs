using System.Numerics;

namespace Kavora.Client;

/// <summary>The three wheels at the lobby's left edge: how many ball games are still missing, then the way in.</summary>
public sealed class WheelsCard : Component
{
    private readonly Node _wait;
    private readonly Label _count;
    private readonly Node _button;
    private int _shown = -1;

    public WheelsCard(Node on, int place)
        : base(RowKit.Plate(on, 12, 12 + place * 164, 114, 148))
    {
        Node.Name = nameof(WheelsCard);
        var wheel = Node.Picture("kit/wheel", 12, 8, 90).Node;
        new Button(Node, Node.Get<Image>()).AddClick(Open);
        _wait = Node.Bar("kit/progress-track", 6, 106, 102, 34).Node;
        _wait.Picture("kit/lock", 2, -3, 36);
        _count = _wait.Text("", 66, 16, new TextLook(21, Edge: 3), fit: 60);
        var play = ButtonKit.Long(Node, Tone.Green, "", -2, 102, 118, 46, Open, 21).Says("free_coins_play");
        _button = play.Node;
        Call = new ReadyCall(wheel, play, new Vector2(94, 22), static () => WheelsLock.IsOpen);
        _button.Active = false;
    }

    /// <summary>Calls the player while the wheels are open.</summary>
    public ReadyCall Call { get; }

    /// <summary>A server without them offers nothing to wait for.</summary>
    protected override void OnFirstFrame() => Node.Active = GameData.Instance.ContainFreeCoin(Ts.EnumFreeCoinID.FreeCoinTrinomenFree);

    protected override void OnFrame()
    {
        int games = WheelsLock.Games;
        if (games != _shown)
        {
            _shown = games;
            _count.Text = FormattableString.Invariant($"{games} / {WheelsLock.Needed}");
            _wait.Active = !WheelsLock.IsOpen;
            _button.Active = WheelsLock.IsOpen;
        }
    }

    /// <summary>As long as the wheels are locked the list of free coins tells how they open.</summary>
    private static void Open()
    {
        SoundSystemCommon.Sound(SoundSystemCommon.CommonAudioSource.SE_Common_PressButton);
        UIControlSystem.Current?.CallUI(WheelsLock.IsOpen ? UIControl.TRINOMEN : UIControl.FREE_COIN_COLLECTION);
    }
}
