/*
 * Shows what the base game's reels announce: suspense before a reel stops, the landing of queens
 * and honey, and a forecast that runs over everything. SetFocus stores the reel from which each of
 * the two kinds is awaited; ShowFocus reads both, lights one reel and names the next;
 * SpecialStopReelAni answers a reel that has landed. The forecast layer is built once in the
 * constructor, then played and stopped on demand.
 */
using static Kavora.Games.G042.G042_GameData;
using Sound = Kavora.Games.G042.G042_SoundSystem.Sound;

namespace Kavora.Games.G042;

/// <summary>What happens on the reels of the base game: wins, suspense, landing symbols and the forecast of a feature.</summary>
public sealed class G042_WinSymbolSystem : SlotWinSymbols
{
    public const float fChangeWinTime = 2.1f;
    /// <summary>
    /// Some keys of the forecast clip stand at fixed seconds, the last at 5, so this must stay
    /// above 5 or the keys fall out of order.
    /// </summary>
    private const float ForecastTime = 6;

    /// <summary>The first reel that is held in suspense for queens, and for honey; or -1.</summary>
    public int iFreeScatterCount = -1;
    public int iVoltarisScatterCount = -1;

    private readonly ReelSuspense _forQueens;
    private readonly ReelSuspense _forHoney;
    private readonly Image[] _freeListFocusFrameObject;
    private readonly Node[] _voltarisListFocusFrameObject;
    private readonly OneShot _forecast;

    internal G042_WinSymbolSystem(Node node, SlotStage stage, G042_GameManager hub) : base(node, stage.View, hub, fChangeWinTime)
    {
        // Sounds reads Hub, so Hub must be set before the suspense objects ask for their sounds.
        Hub = hub;
        _forQueens = new ReelSuspense(stage.View, Sounds.Entry(Sound.G042_LSE_C1_ReadyHand).Source);
        _forHoney = new ReelSuspense(stage.View, Sounds.Entry(Sound.G042_LSE_C2_ReadyHand).Source);
        _freeListFocusFrameObject = [.. stage.View.FocusFrames.Select(frame => frame.Get<Image>()!)];
        _voltarisListFocusFrameObject = [.. stage.View.FocusFrames.Select(frame => HoneyKit.Frame(frame, stage.Theme))];
        _forecast = Forecast(stage.View.NewLayer("forecast"), stage.Theme);
    }

    private G042_GameManager Hub { get; }

    public bool HasForecast => _forecast.Node.Active;

    private G042_SoundSystem Sounds => Hub.soundSystem;

    /// <summary>Tells the first reel that is held for either reason, or -1.</summary>
    public int SetFocus(int forQueens, int forHoney)
    {
        (iFreeScatterCount, iVoltarisScatterCount) = (forQueens, forHoney);
        // When both kinds are awaited the earlier reel counts: (2, 4) gives 2. When one is -1 the
        // greater is the real one: (-1, 3) gives 3, and (-1, -1) stays -1.
        return forQueens < 0 || forHoney < 0 ? Math.Max(forQueens, forHoney) : Math.Min(forQueens, forHoney);
    }

    /// <summary>Every later reel is held too; tells the next one, or -1.</summary>
    public int ShowFocus(int reel)
    {
        // A start of 2 lights reel 2 and those after it; 0 or -1 lights none. Here the image is
        // switched and not its node, because the honey frame is a child of that node and must be
        // able to show alone.
        _freeListFocusFrameObject[reel].Enabled = iFreeScatterCount > 0 && reel >= iFreeScatterCount;
        _voltarisListFocusFrameObject[reel].Active = iVoltarisScatterCount > 0 && reel >= iVoltarisScatterCount;
        if (_freeListFocusFrameObject[reel].Enabled)
        {
            _forQueens.Begin(reel);
        }

        if (_voltarisListFocusFrameObject[reel].Active)
        {
            _forHoney.Begin(reel);
        }

        // The next reel is named whether or not this one was lit; with five reels, reel 4 gives
        // -1.
        return reel + 1 < Hub.reelMgr.Count ? reel + 1 : -1;
    }

    /// <summary>A reel has landed; tells whether a queen or honey made its sound.</summary>
    public bool SpecialStopReelAni(int ReelPos)
    {
        _forQueens.End(ReelPos);
        bool isSpecial = false;
        for (int row = 0; row < G042_SlotMainGame.VisibleRows; row++)
        {
            // The loop goes on after a find, so two such symbols on one reel both land and both
            // sound.
            if (SymbolAt(ReelPos, row) is (Queen or Honey) and var symbol)
            {
                Sounds.Play(symbol == Queen ? Sound.G042_G025_SE_WILD_Stop : Sound.G042_SE_C2_Stop);
                Land(ReelPos, row);
                isSpecial = true;
            }
        }

        return isSpecial;
    }

    public Node[] HoneyPlaces() => [.. Fire(symbol => symbol == Honey).Select(honey => honey.Cell)];

    public void ShowAppearAni(int symbol) => Cheer(shown => shown == symbol);

    public void ShowForecast()
    {
        _forecast.Play();
        Sounds.Play(Sound.G042_LSE_FGTrigger);
    }

    public void StopForecast() => _forecast.Stop();

    /// <summary>Honey runs down over the reels while the queen and a bee fly across.</summary>
    private static OneShot Forecast(Node layer, SlotTheme theme)
    {
        _ = new RectMask(layer);
        _ = new Image(new Node(layer, "dark").Fill(), layer.World.Art.White) { Color = PanelKit.Dark.Fade(.55f) };
        EffectKit.WinBeams(new Node(layer, "light"), 0, 0, 900, .7f);
        layer.Picture(theme.Own("honey-fall"), 0, 0, 900);
        new Node(layer, "queen").Figure(theme.Own("queen-bee"), -150, -130, 300);
        new Node(layer, "bee").Figure(theme.Own("bee"), -80, -70, 160);
        // The track without a name moves the layer itself, so all fades in by .3 and out from 5.6
        // to 6. The others find their nodes by name and must match the names given above.
        return new OneShot(layer, new Clip(
            "forecast", ForecastTime, false,
            new Track("", Moves.Alpha, (0, 0), (.3f, 1), (ForecastTime - .4f, 1), (ForecastTime, 0)),
            new Track("honey-fall", Moves.Y, (0, 230), (2.5f, 0, Ease.Out)),
            new Track("queen", Moves.Y, (0, -420), (1, 0, Ease.OutBack), (2, -24), (3, 10), (4, -24), (5, 10), (ForecastTime, 420, Ease.InBack)),
            new Track("queen", Moves.Angle, (1, 0), (2, 8), (3, -8), (4, 8), (5, 0)),
            new Track("bee", Moves.X, (0, 560), (1.6f, 250), (3.4f, -250), (4.6f, -220), (ForecastTime, -600)),
            new Track("bee", Moves.Y, (0, 80), (.8f, -90), (1.6f, 40), (2.5f, -130), (3.4f, 40), (4.6f, -80), (ForecastTime, 100))));
    }
}
