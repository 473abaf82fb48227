/*
 * Runs two shows over the darkened reels: dragons that fly in and become wilds, and a great dragon
 * that foretells a jackpot. Each show keeps its running task in a field, which is null when the
 * show is over and so also answers bIsDragonWild and bIsFastJP. Both use the one shade of the
 * reels, so the dragons wait until a forecast has ended. The stop methods cut a show short and
 * leave the cells and shade as if it were done.
 */
using Sound = Kavora.Games.G036.G036_SoundSystem.Sound;

namespace Kavora.Games.G036;

/// <summary>The two shows for which the reels turn on: dragons that bring wilds, and the one that foretells a jackpot.</summary>
public sealed partial class G036_WinSymbolSystem
{
    private const int RedDragon = 3;
    private const int CrownedDragon = 5;
    private const float ForecastTime = 2;
    private const float ShadeTime = .5f;

    private readonly OneShot _fastDragon;
    private List<Gs.CommonBuffCell> _dragonBuffList = [];
    private StepTask? _enumeratorDragonWildAni;
    private StepTask? _enumeratorFastJpAni;

    public bool bIsDragonWild => _enumeratorDragonWildAni is not null;

    public bool bIsFastJP => _enumeratorFastJpAni is not null;

    /// <summary>Finds the wilds that fly in with this spin, and begins their show.</summary>
    public void ShowDragonWild()
    {
        // Only the two dragon symbols with a Time above 1 fly in; a cell without Base does not
        // match the pattern either.
        _dragonBuffList = [.. CellsIn(Hub.gameData.commonBuffList_End).Where(cell => cell is { Symbol.Id: RedDragon or CrownedDragon, Base.Time: > 1 })];
        _enumeratorDragonWildAni = _dragonBuffList.Count > 0 ? Hub.Run(DragonWildAni()) : null;
    }

    /// <summary>All dragons are down at once.</summary>
    public void StopDragonWild()
    {
        if (_enumeratorDragonWildAni is { } show)
        {
            show.Stop();
            // Takes in dragons that have not set out yet: StopFlyAni shows the landed wild whether
            // or not a flight was begun.
            _dragonBuffList.ForEach(cell => WildOf(cell).StopFlyAni());
            Hub.panelManager.WildBall.Calm();
            EndShade();
            _enumeratorDragonWildAni = null;
        }
    }

    /// <summary>Foretells a jackpot, if the reply holds one.</summary>
    public void ShowFastJpForecast() => _enumeratorFastJpAni = Hub.gameData.HasWonJackpot ? Hub.Run(FastJpAni()) : null;

    public void StopFastJpForecast()
    {
        if (_enumeratorFastJpAni is { } forecast)
        {
            forecast.Stop();
            _fastDragon.Stop();
            EndShade();
            _enumeratorFastJpAni = null;
        }
    }

    private static OneShot AddFastDragon(Node air, SlotTheme theme)
    {
        // The outer node stands at a spot for each form of the screen, and the clip moves only the
        // inner one, so the same tracks serve both.
        var dragon = new Node(new Node(air, "forecast").Stands(new Place(640, 370, 0, 0), new Place(360, 720, 0, 0)), "dragon");
        EffectKit.WinBeams(dragon, 0, 0, 1000, .8f);
        FlyingDragon.Add(dragon, theme, 520);
        return new OneShot(dragon, new Clip(
            "animation",
            ForecastTime,
            false,
            new Track("", Moves.X, (0, 950), (.5f, 60, Ease.Out), (1.5f, -60), (ForecastTime, -1000, Ease.In)),
            new Track("", Moves.Y, (0, 160), (.5f, 0, Ease.Out), (1.5f, 0), (ForecastTime, 220, Ease.In))));
    }

    private IEnumerator<Wait> DragonWildAni()
    {
        yield return Wait.While(() => bIsFastJP);
        yield return .6f;
        FadeShade(true);
        Hub.panelManager.WildBall.Pulse(1.15f, .5f);
        yield return 1;
        foreach (var cell in _dragonBuffList)
        {
            WildOf(cell).SetDragonTypeWild();
            yield return .85f;
        }

        // A flight lasts .6 + 1.6 + .86 + .55 + .65 = 4.26 seconds. The last dragon has had .85 of
        // them in the loop, which leaves 3.41; change these together with FlyInTargetAni.
        yield return 3.41f;
        Hub.panelManager.WildBall.Calm();
        FadeShade(false);
        _enumeratorDragonWildAni = null;
    }

    private IEnumerator<Wait> FastJpAni()
    {
        yield return .5f;
        _fastDragon.Play();
        FadeShade(true);
        Sounds.Play(Sound.G036_G034_SE_Kaiju_BigRoar);
        Sounds.Play(Sound.G036_SE_DragonFlame);
        Hub.jackpotLockManager.Award(Hub.gameData.JackpotName, Hub.gameData.decCollectGameWin);
        yield return ForecastTime;
        FadeShade(false);
        // The forecast counts as running until its shade has faded, so that the waiting dragons
        // don't start a fade of their own too early.
        yield return ShadeTime;
        _enumeratorFastJpAni = null;
    }

    private void FadeShade(bool isOn)
    {
        var shade = View.Shade.Node;
        // An older fade would go on changing the same alpha, so it is ended before the new one
        // sets its start.
        World.Tweens.Kill(shade);
        (shade.Active, shade.Alpha) = (true, isOn ? 0 : 1);
        World.Tweens.Fade(shade, isOn ? 1 : 0, ShadeTime).Eased(Ease.Linear).OnComplete(() =>
        {
            if (!isOn)
            {
                EndShade();
            }
        });
    }

    /// <summary>Ends the shade of a show, so that the wins can switch it on and off.</summary>
    private void EndShade()
    {
        // Alpha returns to 1 while the shade is off; after a fade to 0, switching on Active alone
        // would show nothing.
        World.Tweens.Kill(View.Shade.Node);
        (View.Shade.Node.Active, View.Shade.Node.Alpha) = (false, 1);
    }
}
