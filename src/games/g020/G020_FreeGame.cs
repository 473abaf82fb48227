using Sound = Kavora.Games.G020.G020_SoundSystem.Sound;

namespace Kavora.Games.G020;

/// <summary>Plain, mega and ultra free games: their boards and their look.</summary>
public sealed class G020_FreeGame(Node node, FeatureBoards boards, G020_SlotMainGame game, G020_DeSymGame gifts, SceneCover sleigh)
    : FreeGame(node, boards, "santa")
{
    public override AudioSourceCtrl Music => Sounds.Entry(G020_SoundSystem.Music.G020_BGM_FreeGame);

    protected override G020_GameManager Hub => game.g020gm;

    protected override G020_SlotMainGame Game => game;

    protected override FreeStyles Styles =>
        FreeStyles.Of(
            "santa",
            Sounds.Entry(Rounds.ExtraRound > 0 ? Sound.G020_LSE_FreeGameBoard_Extra : Sound.G020_LSE_FreeGameBoard_Start),
            Sounds.Entry(Sound.G020_LSE_FreeGameBoard_Collect))
            .MoreStands(3.5f)
            .As(Dress, Data.GradeName)
            .Each(style => style with { HoldAfterCut = .5f });

    protected override decimal? AverageBet => Data.HasWilds ? ServerNumber.Decimal(Data.extraInfo.CustomGameAvgbet) : null;

    private G020_SoundSystem Sounds => Hub.soundSystem;

    private G020_GameData Data => Hub.gameData;

    private BoardDress Dress => Data.Grade switch
    {
        Gs.EnumGameType.GameMega => BoardDress.Mega,
        Gs.EnumGameType.GameSuperfree => BoardDress.Super,
        _ => BoardDress.Free,
    };

    /// <summary>The wilds of ultra games stay: they are those on the reels as they stand.</summary>
    public void ShowStayingWilds()
    {
        if (Data.nextGameType == Gs.EnumGameType.GameSuperfree)
        {
            Hub.winSymbolAniSystem.ShowWilds(Data.commonBuffList_Run);
        }
    }

    protected override Wait Cover() => sleigh.Show();

    protected override void EnterStage()
    {
        base.EnterStage();
        Hub.Stage.ShowSky(Hub.gameData.Grade is Gs.EnumGameType.GameMega or Gs.EnumGameType.GameSuperfree ? "sky-super" : "sky-free");
        Hub.collectMgr.Cover(Hub.gameData.GradeName);
        gifts.ShowRemoved(Data.nextGameType != Gs.EnumGameType.GameNextDeSymbol);
        if (AverageBet is { } bet)
        {
            Hub.gameJpManager!.SetCurrentBet(bet);
        }
    }

    protected override void LeaveStage()
    {
        base.LeaveStage();
        Hub.Stage.ShowSky("sky");
        Hub.collectMgr.RoundEnds();
        gifts.ShowRemoved(false);
    }

    protected override IEnumerator<Wait> Open()
    {
        yield return Seconds(1);
    }
}
