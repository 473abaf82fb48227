using Sound = Kavora.Games.G020.G020_SoundSystem.Sound;

namespace Kavora.Games.G020;

/// <summary>Plain, mega and ultra free games: their boards and their look.</summary>
public sealed class G020_FreeGame(Node node, FeatureBoards boards, G020_SlotMainGame game, G020_DeSymGame gifts)
    : FreeGame(node, boards, "santa")
{
    private const float LaughsAfter = .5f;
    private const float RunsAfter = 1.5f;

    /// <summary>The name of the free games, on the board over the reels.</summary>
    private readonly Label _name = new Node(game.g020gm.Stage.Beside, "name")
        .Stands(new Place(640, 132, 0, 0), new Place(360, 529, 0, 0))
        .Text("", 0, 0, new TextLook(26, Face.Gold, 4), fit: 440);

    public override AudioSourceCtrl Music => Sounds.Entry(G020_SoundSystem.Music.G020_BGM_FreeGame);

    protected override G020_GameManager Hub => game.g020gm;

    protected override G020_SlotMainGame Game => game;

    protected override FreeBoardStyles BoardStyles =>
        FreeBoardStyles.Of(
            "santa",
            Sounds.Entry(FreeCount.ExtraRound > 0 ? Sound.G020_LSE_FreeGameBoard_Extra : Sound.G020_LSE_FreeGameBoard_Start),
            Sounds.Entry(Sound.G020_LSE_FreeGameBoard_Collect))
            .MoreStands(3.5f)
            .As(Dress, GradeName);

    public override bool IsAtAverage => Hub.HasWilds && !HasGifts;

    protected override bool MoreGamesClearWins => true;

    private G020_SoundSystem Sounds => Hub.soundSystem;

    private BoardDress Dress => Hub.Grade switch
    {
        Gs.EnumGameType.GameMega => BoardDress.Mega,
        Gs.EnumGameType.GameSuperfree => BoardDress.Super,
        _ => BoardDress.Free,
    };

    private string GradeName => Hub.Grade switch
    {
        Gs.EnumGameType.GameMega => "g020_mega",
        Gs.EnumGameType.GameSuperfree => "g020_ultra",
        _ => "slot_free_games",
    };

    /// <summary>Puts the stage up for a player who comes back, with the wilds of ultra games. The games' lamp burns until the round is over.</summary>
    public override void ReturnToStage()
    {
        base.ReturnToStage();
        Hub.collectMgr.AddOneProgress(bShowEft: false);
        if (Hub.Grade == Gs.EnumGameType.GameSuperfree && FreeCount.CurrRound > 0)
        {
            Hub.winSymbolAniSystem.SettleWilds();
        }
    }

    /// <summary>The house where the games are played, or the gifts before them.</summary>
    public House House => Hub.Stage.HouseOf(HouseName);

    protected override string HouseName => HasGifts ? SlotStage.Pick : Hub.HasWilds ? SlotStage.SuperFreeGames : SlotStage.FreeGames;

    /// <summary>There are gifts to open before the games.</summary>
    private bool HasGifts => Data.nextGameType == Gs.EnumGameType.GameNextDeSymbol;

    /// <summary>Wilds have given way to the bells; now they have their cells again.</summary>
    public override IEnumerator<Wait> ShowFreeExtra()
    {
        yield return Wait.For(base.ShowFreeExtra());
        Hub.winSymbolAniSystem.SettleWilds();
    }

    /// <summary>Leads from the gifts to the reels.</summary>
    public void GoOn()
    {
        Data.CountAnew(FreeCount);
        Hub.reelMgr.SetTapes(Data.nextReelTapeTable);
        ReturnToStage();
    }

    /// <summary>On the way Santa laughs in the dark, and runs off as it clears.</summary>
    protected override IEnumerator<Wait> Pass(bool isIn, Action change)
    {
        Delay(LaughsAfter, () => Sounds.Play(Sound.G020_SE_SantaHoHoHo));
        Delay(RunsAfter, () => Sounds.Play(Sound.G020_SE_SantaRun));
        return base.Pass(isIn, change);
    }

    protected override void EnterStage()
    {
        base.EnterStage();
        _name.Says(GradeName).Enabled = true;
        gifts.ShowRemoved(!HasGifts);
    }

    protected override void LeaveStage()
    {
        base.LeaveStage();
        _name.Enabled = false;
        Hub.winSymbolAniSystem.MegaUltraWildHide();
        gifts.ShowRemoved(false);
    }

    /// <summary>As long as there are gifts to open, the bar shows the bet.</summary>
    protected override void TakeBar()
    {
        if (!HasGifts)
        {
            base.TakeBar();
        }
    }

    protected override IEnumerator<Wait> BeforeFirstSpin() => GameWait.Nothing();
}
