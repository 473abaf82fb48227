namespace Kavora.Games.G003;

public sealed partial class G003_GameManager(Node node) : TextReelHub(node)
{
    [Scene] public G003_GameData gameData = null!;
    [Scene] public G003_RapidJPManager rapidJpMgr = null!;
    [Scene] public G003_TopJpManager topJpMgr = null!;
    [Scene] public G003_Network gameNetwork = null!;
    [Scene] public G003_SpriteStore spriteStore = null!;
    [Scene] public G003_WinSymbolSystem winSymbolAniSystem = null!;
    [Scene] public G003_SoundSystem soundSys = null!;
    [Scene] public G003_UltraBonusCtrl superBonusCtrl = null!;
    [Scene] public G003_PanelManager panelManager = null!;
    [Scene] public G003_RetrogemGame retrogemGame = null!;

    public static G003_GameManager Instance => SceneSingleton<G003_GameManager>.Instance;

    public override MachineSounds Sounds => soundSys;

    /// <summary>Super free games run, or wait for their start.</summary>
    public bool bHaveSuperFreeGame => gameData.extraInfo.Sfg is not null;

    /// <summary>The bet by which a win is large; in super free games it is their average.</summary>
    protected override decimal LargeWinBet => PlayedBet;

    /// <summary>The music of what is played on the main reels.</summary>
    public G003_SoundSystem.Music Music => bInFreeGame ? G003_SoundSystem.Music.G003_BGM_FreeGames : G003_SoundSystem.Music.G003_BGM_Main;

    /// <summary>Both rows of jackpots count for this bet.</summary>
    public void SetJpBet(decimal bet)
    {
        gameJpManager!.SetCurrentBet(bet);
        featureJpManager!.SetCurrentBet(bet);
    }

    protected override void OnCreated() => SceneSingleton<G003_GameManager>.Enter(this);
}
