using static Kavora.Client.SoundSystemCommon_Slot;
using static Pb.GsProtocol.EnumCollectGameType;
using static Pb.GsProtocol.EnumGameType;
using Sound = Kavora.Games.G026.G026_SoundSystem.Sound;

namespace Kavora.Games.G026;

/// <summary>The spins of all games: reels that wait for their growth, windmills and pots that land, and the way to the wheels.</summary>
public sealed partial class G026_SlotMainGame : FeatureMainGame
{
    public const int Scatter = 1;

    private const int AllLights = 10;
    private const float NextReelSoundsAfter = .3f;

    public G026_GameManager g026_GameManager;

    private readonly LampRow _lamps;
    private readonly G026_WheelGame _wheel;
    private readonly ReelSuspense _suspense;
    private readonly G026_FaceDress _dress;

    protected override bool MayStop => !Growth.bShowReelFaceOpen;

    protected override ResumeRow[] Resumes =>
    [
        new(null, CollectG026WheelJp, null, () => _wheel.Begin(Phase.Collect)),
        new(GameWheel, null, null, _wheel.Begin),
        new(GameSuper, null, null, _wheel.Begin),
        new(null, null, null, () => _wheel.Begin(Phase.Collect), () => IsFreeNext && !HasSpunFree),
    ];

    private G026_SoundSystem Sounds => g026_GameManager.soundSystem;

    private G026_ReelFaceTransfrom Growth => g026_GameManager.reelFaceTransfrom;

    private G026_WinSymbolSystem Wins => g026_GameManager.winSymbolAniSystem;

    public override void ReelFaceExtraInfoCheck(Text_ReelFace face, Gs.ReelSymbol symbol, int iFaceNum) => _dress.Dress(face, symbol);

    protected override void TakeRecord(Gs.ReConnectInfo round) => g026_GameManager.gameData.Take(round.G026ExtraInfo);

    protected override void ShowSavedRound() => Growth.Restore(Data.bgScreenTable!);

    protected override void SpinBegins()
    {
        base.SpinBegins();
        Growth.ShowFrameClose();
    }

    protected override bool HoldsReels() => Growth.HoldsReels;

    protected override int FocusBegins(int reel)
    {
        _suspense.Begin(reel);
        return reel + 1;
    }

    protected override void ReelWaitStopCB(int reel)
    {
        bool isLast = reel == Reels.Count - 1;
        _suspense.End(reel);

        if (Wins.RowsWith(reel, symbol => symbol == Scatter).Any())
        {
            Sounds.Play(Sound.G026_SE_C1Stop);
        }
        else if (Growth.bShowReelFaceOpen && Wins.RowsWith(reel, G026_FaceDress.IsPot).Any())
        {
            Sounds.Play(Sound.G026_SE_S1_Stop);
        }
        else
        {
            base.ReelWaitStopCB(reel);
        }

        if (Growth.bShowReelFaceOpen && reel > 0 && !isLast)
        {
            Delay(NextReelSoundsAfter, () => Sounds.Play(Sound.G026_G020_SE_ReadyHand_C1_ShortVer));
        }
    }

    protected override IEnumerator<Wait> BeforeWins()
    {
        if (Growth.bShowReelFaceOpen)
        {
            yield return Wait.For(Growth.ShowExtraReelSymbolEnd());
        }
    }

    /// <summary>The wheel has shown what won the games themselves.</summary>
    protected override IEnumerator<Wait> ShowTrigger(bool isMore)
    {
        if (isMore)
        {
            yield return MusicFades();
            Play(SlotCommonAudioSource.SE_Slot_Alarm);
            yield return Seconds(2);
        }
    }

    protected override IEnumerator<Wait> Leave(Gs.EnumGameType feature) =>
        feature is GameWheel or GameSuper ? LeadTo(_wheel.Begin, ShowWheelTrigger()) : base.Leave(feature);

    protected override void ReelStopOverCB(int reel)
    {
        foreach (int row in Wins.RowsWith(reel, symbol => symbol == Scatter || Growth.bShowReelFaceOpen && G026_FaceDress.IsPot(symbol)))
        {
            Wins.Swell(reel, row);
        }

        if (reel == 0 && Growth.bShowReelFaceOpen)
        {
            Run(Growth.ShowExtraReelSymbolMove());
        }
    }

    private IEnumerator<Wait> ShowWheelTrigger()
    {
        int lit = Data.Lights().EndNowNum;
        ClearWins();
        yield return MusicFades();
        Play(SlotCommonAudioSource.SE_Slot_Alarm);
        Wins.ShowWheelGameSymbolAni();
        _lamps.SetLightMap(lit, flares: true);
        Sounds.Play(lit == AllLights ? Sound.G026_G015_SE_MeterCoin_max : Sound.G026_G018_SE_MeterAdded);
        yield return Seconds(3);
    }
}
