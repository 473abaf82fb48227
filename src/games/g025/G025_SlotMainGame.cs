using static Kavora.Client.SoundSystemCommon_Slot;
using static Pb.GsProtocol.EnumCollectGameType;
using static Pb.GsProtocol.EnumGameType;
using Sound = Kavora.Games.G025.G025_SoundSystem.Sound;

namespace Kavora.Games.G025;

/// <summary>The spins of all games: mines that count down, TNT and gems that are collected, and the way to the wheels.</summary>
public sealed partial class G025_SlotMainGame : FeatureMainGame
{
    public const int Scatter = 1;

    private const int AllLights = 10;
    private const int Rows = 3;
    private const int PlusGem = 5;
    private const int Wild = 6;
    private const float GemFlies = .55f;
    private const float WildSoundsAfter = .46f;

    public G025_GameManager g025gm;

    private readonly LampRow _lamps;
    private readonly G025_WheelGame _wheel;
    private readonly Flights _gems;

    /// <summary>The reels tremble because this spin wins the wheel.</summary>
    private bool bIsForecast;

    protected override ResumeRow[] Resumes =>
    [
        new(null, CollectG025WheelJp, null, () => _wheel.Begin(Phase.Collect)),
        new(GameWheel, null, null, () => _wheel.Begin(Phase.Play)),
        new(GameSuper, null, null, () => _wheel.Begin(Phase.Play)),
    ];

    private G025_SoundSystem Sounds => g025gm.soundSystem;

    private new G025_GameData Data => g025gm.gameData;

    private G025_ReelSet Set => g025gm.Set;

    /// <summary>Spins other reels from now on.</summary>
    public void Use(G025_ReelSet set)
    {
        g025gm.Use(set);
        TakeReels();
        SetBaseReelCB();
        TakeNextTapes();
    }

    public override void ReelFaceExtraInfoCheck(Text_ReelFace face, Gs.ReelSymbol symbol, int iFaceNum)
    {
        face.m_txtShowString!.Enabled = symbol.Id == Wild;
        face.m_txtShowString.Text = SymbolWords.Wild;
    }

    protected override void TakeRecord(Gs.ReConnectInfo round) => Data.Take(round.G025ExtraInfo);

    protected override void SpinBegins()
    {
        base.SpinBegins();
        g025gm.TNTmanager.TNT_SpinLess();
        if (g025gm.TNTmanager.IsBlowing)
        {
            MascotsPlay(Mascot.Startle);
        }
    }

    /// <summary>The reels turn on under the blast. A spin that wins the wheel tells so meanwhile.</summary>
    protected override bool HoldsReels()
    {
        if (Data.nextGameType is GameWheel or GameSuper && !bIsForecast)
        {
            Forecast(true);
            Sounds.Play(Sound.G025_SE_Forecast);
            Sounds.Play(Sound.G025_G020_SE_SantaHoHoHo);
        }

        return g025gm.TNTmanager.IsBlowing;
    }

    protected override int FocusBegins(int reel)
    {
        if (!Set.TNT[reel].State.Open)
        {
            Set.Suspense.Begin(reel);
        }

        return reel + 1;
    }

    protected override void ReelWaitStopCB(int reel)
    {
        Set.Suspense.End(reel);
        if (Set.RowsWith(reel, symbol => symbol == Scatter).Any())
        {
            Sounds.Play(Sound.G025_G020_SE_C2Stop);
        }
        else if (Set.RowsWith(reel, G025_TNTManager.IsTnt).Any())
        {
            Sounds.Play(Sound.G025_SE_S1S3Stop);
        }
        else
        {
            base.ReelWaitStopCB(reel);
        }
    }

    protected override IEnumerator<Wait> BeforeWins()
    {
        if (bIsForecast)
        {
            Forecast(false);
        }

        var gems = Run(AddSpinCollectAni());
        yield return Wait.For(g025gm.TNTmanager.TNT_SetState());
        yield return gems;
    }

    protected override IEnumerator<Wait> Leave(Gs.EnumGameType feature) =>
        feature is GameWheel or GameSuper ? LeadTo(_wheel.Begin, ShowWheelTrigger()) : base.Leave(feature);

    private void Forecast(bool isOn)
    {
        Set.View.Lights.Fast = bIsForecast = isOn;
        MascotsPlay(isOn ? Mascot.Hint : Mascot.Bow);
        Set.Shake.Shake(isOn ? float.PositiveInfinity : 0, 3);
    }

    protected override void ReelStopOverCB(int reel)
    {
        bool isMine = Set.TNT[reel].State.Open;
        foreach (int row in Set.RowsWith(reel, symbol => symbol < Wild || symbol == Wild && !isMine))
        {
            Set.Wins.Land(reel, row);
        }

        if (!isMine && Set.RowsWith(reel, symbol => symbol == Wild).Any())
        {
            Delay(WildSoundsAfter, () => Sounds.Play(Sound.G025_SE_WILD_Stop));
        }
    }

    /// <summary>Gems fly to the count of free games and add to it.</summary>
    private IEnumerator<Wait> AddSpinCollectAni()
    {
        if (Rounds.ExtraRound == 0)
        {
            yield break;
        }

        foreach (var (reel, row) in Set.CellsWith(symbol => symbol == PlusGem))
        {
            _gems.Fly(Set.Wins.PlaceOf(reel, row), Bar.m_txtFreeGameTimes.Node.WorldPosition, GemFlies);
        }

        Sounds.Play(Sound.G025_SE_TNTBarCharge);
        yield return GameWait.Seconds(GemFlies);
        FoldExtraRounds();
        Bar.SetFreeGameTimes(Rounds.CurrRound, Rounds.MaxRound);
        Sounds.Play(Sound.G025_G017_SE_Mark_IntoMeter);
    }

    private IEnumerator<Wait> ShowWheelTrigger()
    {
        SetButton(SpinBtnState.Disable);
        yield return Seconds(1.6f);
        Sounds.FadeOut(Cues.Music!);
        ClearWins();
        Set.Wins.Dance(Data.TriggerOf(GameBase, Data.nextGameType)?.HitWinTable);
        Play(SlotCommonAudioSource.SE_Slot_Alarm);
        yield return Seconds(2.5f);
        _lamps.SetLightMap(Data.Lights().RunNowNum, flares: true);
        Sounds.Play(Sound.G025_G003_SE_MeterLight);
        yield return Seconds(1);
    }
}
