using static Kavora.Client.SoundSystemCommon_Slot;
using static Kavora.Games.G036.G036_GameManager;
using Sound = Kavora.Games.G036.G036_SoundSystem.Sound;

namespace Kavora.Games.G036;

/// <summary>Wins and hatchlings on the cells, and the great dragon that foretells a jackpot.</summary>
public sealed class G036_WinSymbolSystem : SlotWinSymbols
{
    private const float fChangeWinTime = 2.1f;
    private const float ForecastTime = 2;

    private readonly G036_GameManager _hub;
    private readonly OneShot goFastDragon;
    private StepTask? enumerator_FastJpAni;

    internal G036_WinSymbolSystem(Node node, G036_GameManager hub, SlotTheme theme, Node air) : base(node, hub.reelMgr.View, hub, fChangeWinTime)
    {
        _hub = hub;
        var dragon = new Node(new Node(air, "forecast").Stands(new Place(640, 370, 0, 0), new Place(360, 720, 0, 0)), "dragon");
        EffectKit.Rays(dragon, 0, 0, 1000, .8f);
        FlyingDragon.Add(dragon, theme, 520);
        goFastDragon = new OneShot(dragon, new Clip(
            "animation",
            ForecastTime,
            false,
            new Track("", Moves.X, (0, 950), (.5f, 60, Ease.Out), (1.5f, -60), (ForecastTime, -1000, Ease.In)),
            new Track("", Moves.Y, (0, 160), (.5f, 0, Ease.Out), (1.5f, 0), (ForecastTime, 220, Ease.In))));
    }

    public bool bIsFastJP => enumerator_FastJpAni is not null;

    private ReelsView View => _hub.reelMgr.View;

    /// <summary>A column has landed, with its sound; its hatchlings move.</summary>
    public void SpecialStopReelAni(int column)
    {
        if (PlayScatters(column) > 0)
        {
            _hub.soundSystem.Play(Sound.G036_G029_SE_C1_Stop);
        }
        else
        {
            _hub.soundSystemCommon_Slot.Play(SlotCommonAudioSource.SE_Slot_ReelStop);
        }
    }

    /// <summary>What the cells mean, in every game: a jackpot is collected, the wilds take their places, the lines light up.</summary>
    public IEnumerator<Wait> ShowResult()
    {
        var data = _hub.gameData;
        if (data.IsJackpotDue)
        {
            yield return Wait.For(_hub.panelManager.ShowFastCollect(data.decCollectGameWin, data.JackpotName));
        }

        Figures.Stop();
        _hub.wilds.SetWildInfo();
        if (_hub.wilds.bHaveLinkWild)
        {
            yield return GameWait.Seconds(.8f);
        }

        if (data.decWinNum > 0 && data.vecWinFacePos.Count > 0)
        {
            ShowWinSymbol();
        }
    }

    /// <summary>The hatchlings have won free games; those below wilds come out.</summary>
    public IEnumerator<Wait> ShowAppearAni()
    {
        WinSymbolInit();
        _hub.soundSystemCommon_Slot.Play(SlotCommonAudioSource.SE_Slot_Alarm);
        _hub.wilds.Uncover();
        View.Shade.Node.Active = View.Lights.Fast = true;
        for (int column = 0; column < Columns; column++)
        {
            PlayScatters(column);
        }

        yield return GameWait.Seconds(1.8f);
    }

    /// <summary>Begins when the reply holds a jackpot.</summary>
    public void ShowFastJpForecast() => enumerator_FastJpAni = _hub.gameData.IsJackpotDue ? _hub.Run(FastJpAni()) : null;

    public void StopFastJpForecast()
    {
        if (enumerator_FastJpAni is { } forecast)
        {
            forecast.Stop();
            goFastDragon.Stop();
            View.Shade.Node.Active = false;
            enumerator_FastJpAni = null;
        }
    }

    private int PlayScatters(int column)
    {
        var rows = Enumerable.Range(0, Rows).Where(row => _hub.reelMgr.SymbolAt(column, row) == Scatter).ToList();
        rows.ForEach(row => Dance(column, row));
        return rows.Count;
    }

    private IEnumerator<Wait> FastJpAni()
    {
        yield return GameWait.Seconds(.5f);
        goFastDragon.Play();
        View.Shade.Node.Active = true;
        _hub.soundSystem.Play(Sound.G036_G034_SE_Kaiju_BigRoar);
        _hub.soundSystem.Play(Sound.G036_SE_DragonFlame);
        _hub.jackpotLockManager.Award(_hub.gameData.JackpotName);
        yield return GameWait.Seconds(ForecastTime);
        View.Shade.Node.Active = false;
        yield return GameWait.Seconds(.5f);
        enumerator_FastJpAni = null;
    }
}
