namespace Kavora.Games.G014;

/// <summary>The base game: trains for the meter, the way into features and back into an interrupted one.</summary>
public sealed partial class G014_SlotMainGame : OwnReelsMainGame
{
    public G014_GameManager g014_GameManager;

    protected override G014_GameManager Hub => g014_GameManager;

    protected override OwnReelsFreeGame FreeGame => Hub.freeGame;

    protected override AudioSourceCtrl Music => Sounds.Entry(Hub.bInFreeGame ? G014_SoundSystem.Music.G014_BGM_FreeGames : G014_SoundSystem.Music.G014_BGM_Main);

    private G014_SoundSystem Sounds => Hub.soundSystem;

    public override void ReelFaceExtraInfoCheck(Text_ReelFace face, Gs.ReelSymbol symbol, int iFaceNum) => Hub.Labels.Write(face, symbol);

    protected override void TakeRecord(Gs.ReConnectInfo round)
    {
        Hub.gameData.Take(round.G014ExtraInfo);
    }

    /// <summary>A win that waits comes first, then what the next spin plays.</summary>
    protected override void Recover()
    {
        Action goOn = (Data.collectGameType, Data.nextGameType) switch
        {
            (Gs.EnumCollectGameType.CollectG014Classic, _) => Hub.classicSlotsManager.ClassicCollectRecover,
            (Gs.EnumCollectGameType.CollectG014Voltaris, _) or (_, Gs.EnumGameType.GameVoltaris) => RecoverRespin,
            (Gs.EnumCollectGameType.CollectG014SuperGame, _) or (_, Gs.EnumGameType.GameSuper) => Hub.gameSuper.Recover,
            (_, Gs.EnumGameType.GameClassic) => Hub.classicSlotsManager.ClassicRecover,
            _ => Rounds.CurrRound > 0 ? FreeGame.FreeRecover : FreeGame.Begin,
        };
        goOn();
    }

    protected override void Land(int reel) => Hub.winSymbolAniSystem.Land(reel);

    protected override IEnumerator<Wait> Leave(Gs.EnumGameType feature) => feature switch
    {
        Gs.EnumGameType.GameVoltaris => Announce(G014_GameManager.HasPrize, .5f, 2.5f, Hub.voltaris.Begin),
        Gs.EnumGameType.GameSuper => LeaveForMap(Hub.gameSuper.Begin),
        Gs.EnumGameType.GameClassic => LeaveForMap(Hub.classicSlotsManager.Begin),
        _ => GoOnAnyway(feature),
    };

    private void RecoverRespin()
    {
        if (Rounds.CurrRound > 0)
        {
            Hub.freeGame.SetReelFaceRecover();
        }

        Hub.voltaris.Recover();
    }
}
