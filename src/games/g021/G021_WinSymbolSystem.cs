using static Kavora.Games.G021.G021_GameManager;
using Sound = Kavora.Games.G021.G021_SoundSystem.Sound;

namespace Kavora.Games.G021;

/// <summary>What happens on the visible cells of the base game: wins, also of the tall heroine, landing symbols and the shows of a feature.</summary>
public sealed class G021_WinSymbolSystem : SlotWinSymbols
{
    public const int FirstVisibleFace = 3;

    private const float StepTime = 1.7f;
    private const float FlightTime = .3f;

    private static readonly ClipSet Swaying = new("heroine", new Clip(
        SymbolMotions.Win,
        1.6f,
        true,
        new Track("gown", Moves.ScaleX, (0, 1), (.4f, 1.04f), (1.2f, .97f), (1.6f, 1)),
        new Track("", Moves.Scale, (0, 1), (.8f, 1.03f), (1.6f, 1))));

    private readonly G021_GameManager _hub;
    private readonly ReelsView _view;
    private readonly SymbolFigure[] _tall;

    internal G021_WinSymbolSystem(Node node, ReelsView view, G021_GameManager hub)
        : base(node, view, hub, StepTime)
    {
        (_hub, _view) = (hub, view);
        var layer = view.NewLayer("heroines");
        _ = new RectMask(layer);
        _tall = [.. view.Reels.Select((_, reel) => new SymbolFigure(new Node(view.OnCell(layer, reel, 0), "figure")))];
    }

    public override void ShowWinLoop()
    {
        base.ShowWinLoop();
        foreach (var point in showWinFace?.Points ?? [])
        {
            if (!IsAlive(point) && !_tall[point.X].Node.Active)
            {
                ShowTall(point.X);
            }
        }
    }

    /// <summary>Every pumpkin flies to the meter. Tells whether there are any.</summary>
    public bool ShowPumpkinCollectAni() => _hub.collectBar.Send(_hub.flights, Fire(_hub.Labels.IsCoin), FlightTime);

    internal void Land(int reel, bool isCutShort) => PlayLanding(Land(reel, _hub.IsSpecial), isCutShort);

    /// <param name="landed">The special symbols of a reel.</param>
    /// <param name="isCutShort">The player has stopped it and others after it. It clicks, whatever is heard of them all.</param>
    internal void PlayLanding(IReadOnlyCollection<int> landed, bool isCutShort)
    {
        if (isCutShort)
        {
            _hub.soundSystemCommon_Slot.Play(SoundSystemCommon_Slot.SlotCommonAudioSource.SE_Slot_ReelStop);
        }

        PlayLanding(landed, _hub.soundSystem.Entry(Sound.G021_SE_ScatterStop), _hub.soundSystem.Entry(Sound.G021_SE_FeatureC2));
    }

    protected override bool IsAlive(Gs.SymbolPoint cell)
    {
        var reel = _hub.reelMgr.m_vecReel[cell.X];
        int below = reel.longSymbolFaceNum - FirstVisibleFace - cell.Y;
        return !reel.hasLongSymbol || below is < 0 or >= Rows;
    }

    protected override void HideAll()
    {
        base.HideAll();
        Array.ForEach(_tall, static figure => figure.Hide());
    }

    private void ShowTall(int reel)
    {
        var symbol = _view.Faces[reel][_hub.reelMgr.m_vecReel[reel].longSymbolFaceNum].Symbol;
        var figure = _tall[reel];
        figure.Take(symbol.Picture, Swaying);
        figure.Node.WorldPosition = symbol.Node.WorldPosition;
        figure.Play(SymbolMotions.Win);
    }
}
