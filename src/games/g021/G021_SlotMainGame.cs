namespace Kavora.Games.G021;

/// <summary>The base game: spins with suspense, pumpkins for the meter, the way into features and back into an interrupted one.</summary>
public sealed partial class G021_SlotMainGame : OwnReelsMainGame
{
    public G021_GameManager g021_GameManager;

    protected override G021_GameManager Hub => g021_GameManager;

    protected override AudioSourceCtrl Music => Sounds.Entry(
        Hub.bInFreeGame ? G021_SoundSystem.Music.G021_BGM_FreeGames
        : Hub.bInSuperFreeGame ? G021_SoundSystem.Music.G021_BGM_SuperFreeGames
        : Hub.bInVoltaris ? G021_SoundSystem.Music.G021_BGM_Voltaris
        : G021_SoundSystem.Music.G021_BGM_Main);

    protected override OwnReelsFreeGame FreeGame => Hub.freeGame;

    private G021_SoundSystem Sounds => Hub.soundSystem;

    private G021_WinSymbolSystem Wins => Hub.winSymbolAniSystem;

    public override void ReelFaceExtraInfoCheck(Text_ReelFace face, Gs.ReelSymbol symbol, int iFaceNum) => Hub.Labels.Write(face, symbol);

    public override void SetBaseReelCB() => Hub.reelMgr.m_vecReel.ForEach(reel => reel.actExtra = ReelFaceExtraInfoCheck);

    protected override void TakeRecord(Gs.ReConnectInfo round)
    {
        Hub.gameData.Take(round.G021ExtraInfo);
    }

    /// <summary>A win that waits comes first, then games under way, then what was won and has not begun.</summary>
    protected override void Recover()
    {
        Action goOn = (Data.collectGameType, Data.nextGameType) switch
        {
            (Gs.EnumCollectGameType.CollectG021Ultimate, _) => Hub.voltaris.VoltarisRecover,
            (Gs.EnumCollectGameType.CollectG021Wheel, _) => Hub.wheelBonus.ShowCollectRecover,
            _ when Rounds.CurrRound > 0 => Rounds.CurrGame == Gs.EnumGameType.GameSuperfree ? Hub.superFreeGame.FreeRecover : Hub.freeGame.FreeRecover,
            (_, Gs.EnumGameType.GameFree) => Hub.freeGame.Begin,
            (_, Gs.EnumGameType.GameSuperfree) => Hub.superFreeGame.Begin,
            (_, Gs.EnumGameType.GameWheel) => Hub.wheelBonus.Begin,
            _ => Data.currentGameType == Gs.EnumGameType.GameBase ? Hub.voltaris.Begin : Hub.voltaris.VoltarisRecover,
        };
        goOn();
    }

    protected override void Land(int reel) => Wins.Land(reel);

    protected override IEnumerator<Wait> Leave(Gs.EnumGameType feature) => feature switch
    {
        Gs.EnumGameType.GameUltimate => Announce(Hub.Labels.IsCoin, .7f, 2, Hub.voltaris.Begin),
        Gs.EnumGameType.GameSuperfree => LeaveForMap(Hub.superFreeGame.Begin),
        Gs.EnumGameType.GameWheel => LeaveForMap(Hub.wheelBonus.Begin),
        _ => GoOnAnyway(feature),
    };
}
