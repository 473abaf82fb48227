using static Kavora.Games.G007.G007_SoundSystem;

namespace Kavora.Games.G007;

/// <summary>The meter that shells fill.</summary>
public sealed partial class G007_CoinMeterBar : ExplainedMeter
{
    private const float CoinsFly = 1.5f;

    /// <summary>Small pearls that scatter where one lands.</summary>
    [Scene] public OneShot goFxGift;

    /// <summary>The gleam of the bar while it moves.</summary>
    [Scene] public OneShot goFxCoinBarShine;

    /// <summary>The glow behind a building that is reached.</summary>
    [Scene] public Node goFxMapSymbol;

    private readonly G007_GameManager _hub;

    /// <summary>No shells fly to the meter while it is locked, whatever the server has counted.</summary>
    public override IEnumerator<Wait>? BeforeWins() => bCoinHintIsShow ? null : base.BeforeWins();

    /// <summary>The shells fly off; the meter moves when all have arrived, or as late without them.</summary>
    public bool ShowMeterBarMove()
    {
        if (_hub.winSymbolAniSystem.ShowFreeCoinCollectAni())
        {
            _hub.soundSystem.Play(SE.G007_SE_SPSymbolFly);
        }

        _hub.Delay(CoinsFly, Advance);
        return true;
    }

    /// <summary>At the end of a full meter a treasury opens, and a building glows.</summary>
    public void CoinMeterBarMaxChangeIco()
    {
        goFxMapSymbol.Active = Road.Plan.IsBuilding(Road.NewPoint);
        if (!goFxMapSymbol.Active)
        {
            imgMapSymbol.Picture = World.Art["g007/treasury-open"];
        }
    }

    /// <summary>Empties the meter. The point that it has led to stays at its end until the feature is over.</summary>
    public override void Restart()
    {
        var reached = imgMapSymbol.Picture;
        base.Restart();
        imgMapSymbol.Picture = reached;
        goFxMapSymbol.Active = false;
    }

    protected override void ShowBarMoveEft()
    {
        base.ShowBarMoveEft();
        goFxCoinBarShine.Play();
    }

    protected override void ShowBarFull()
    {
        base.ShowBarFull();
        CoinMeterBarMaxChangeIco();
    }

    private static MeterStyle StyleOf(G007_SoundSystem sounds) => new(
        new LockStyle(sounds.Entry(SE.G007_SE_MeterOFF), sounds.Entry(SE.G007_SE_MeterON)) { HeardAtEntry = LockEntry.Either, HeardAgainWithoutBet = true },
        Fills: null,
        Full: null)
    {
        Collects = "pearl",
        ShinesAtEntry = true,
    };
}
