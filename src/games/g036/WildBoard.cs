/*
 * Keeps one wild object for each cell and sets them from the WildLists of the current spin.
 * CheckReelTableWild stores the lists, SetWildInfo puts them up once the cells have landed, and
 * ShowDragonWild sends a dragon to each cell in Dragons. Each flight is a task of its own, held in
 * _flying, and ends by turning its cell wild. Whether the show runs out or StopDragonWild cuts it
 * short, EndDragonWild clears up. The handle of the show doubles as the sign that dragons are on
 * their way.
 */
using System.Numerics;
using static Kavora.Games.G036.G036_GameManager;
using Sound = Kavora.Games.G036.G036_SoundSystem.Sound;

namespace Kavora.Games.G036;

/// <summary>The wilds over the cells, the fire between them, and the dragons that fly in from the orb.</summary>
public sealed class WildBoard : Component
{
    private const int FixedWild = 6;
    private const int LikeSounds = 4;
    private const float DragonSize = 170;

    private readonly G036_GameManager _hub;
    private readonly SlotTheme _theme;
    private readonly G036_WildObjectCtrl[] listWildObject;
    private readonly List<(Node Dragon, StepTask Flight)> _flying = [];
    /// <summary>
    /// Four nulls give empty lists, so the board can be asked about links and dragons before the
    /// first result.
    /// </summary>
    private WildLists _lists = new(null, null, null, null);
    private StepTask? enumerator_DragonWildAni;

    /// <param name="node">Dragons and fire fly on it.</param>
    /// <param name="hub">Has its reels.</param>
    /// <param name="theme">The machine's pictures.</param>
    internal WildBoard(Node node, G036_GameManager hub, SlotTheme theme) : base(node)
    {
        (_hub, _theme) = (hub, theme);
        var layers = (Wilds: View.NewLayer("wilds"), Marks: View.NewLayer("marks"));
        // The wilds lie directly above the shade, so that the shade put on for the dragons does
        // not cover them.
        layers.Wilds.SiblingIndex = View.Shade.Node.SiblingIndex + 1;
        // The order must match WildLists.IndexOf: column times Rows plus row. With four rows, cell
        // 6 is column 1, row 2.
        listWildObject = [.. Enumerable.Range(0, Columns * Rows).Select(cell => new G036_WildObjectCtrl(View, theme, layers, cell / Rows, cell % Rows))];
    }

    /// <summary>
    /// WildSpins keeps its reels turning while this is true, so the handle must go back to null
    /// when the show ends.
    /// </summary>
    public bool bIsDragonWild => enumerator_DragonWildAni is not null;

    public bool bHaveLinkWild => _lists.Links.Count > 0;

    private ReelsView View => _hub.reelMgr.View;

    private G036_SoundSystem Sounds => _hub.soundSystem;

    public void ReelWildInit() => Array.ForEach(listWildObject, wild => wild.WildObject_Init());

    public void ShowFixed(WinnerLayout layout) => layout.Cells.ToList().ForEach(cell => listWildObject[cell].SetFixedWild(FixedWild));

    /// <summary>These are shown with the next result.</summary>
    public void CheckReelTableWild(WildLists lists) => _lists = lists;

    public void SpinSetWild()
    {
        // Count calls SetSpinWildObject on every wild, which Any would not: it would stop at the
        // first that returns true.
        if (listWildObject.Count(wild => wild.SetSpinWildObject()) > 0)
        {
            Sounds.Play(Sound.G036_G015_SE_MeterON);
        }
    }

    /// <summary>The cells have landed: the wilds take their places, and fire runs between them.</summary>
    public void SetWildInfo()
    {
        if (PutUp())
        {
            Sounds.Play(Sound.G036_G018_SE_MeterAdded);
        }

        if (bHaveLinkWild)
        {
            Sounds.Play(Sound.G036_G001_SE_JackpotFire);
            // Two table wilds in one row at columns 0 and 2 are 2 apart and get a fire; at columns
            // 0 and 1 they touch and get none.
            foreach (var (from, to) in _lists.Fires())
            {
                ThrowKit.Throw(Node, _theme.Own("fire-ring-wild"), 110, listWildObject[from].Place, listWildObject[to].Place, .6f);
            }
        }
    }

    /// <summary>Wilds that stood before are there again, without a sound.</summary>
    public void SetWildInfo_Recover(WildLists lists)
    {
        _lists = lists;
        PutUp();
    }

    /// <summary>Covered hatchlings come out, on the faces below.</summary>
    public void Uncover()
    {
        foreach (var wild in listWildObject.Where(wild => wild.bIsCover))
        {
            wild.Exit_Special();
            // PutUp wrote the wild's symbol on the face, so the scatter has to be shown there
            // again.
            View.Faces[wild.Column][wild.Row].Show(Scatter);
        }
    }

    /// <summary>
    /// Without dragons the handle is null at once, and nothing waits for a show.
    /// </summary>
    public void ShowDragonWild() => enumerator_DragonWildAni = _lists.Dragons.Count > 0 ? Run(DragonWildAni()) : null;

    /// <summary>All dragons are down at once.</summary>
    public void StopDragonWild()
    {
        if (enumerator_DragonWildAni is { } show)
        {
            // The show is stopped first so that it sends no more dragons. Cells already open are
            // left alone, the rest turn wild without a flight, and a second call finds no handle
            // and does nothing.
            show.Stop();
            _lists.Dragons.Where(cell => !WildOf(cell).bIsOpen).ToList().ForEach(cell => WildOf(cell).SetDragonTypeWild(cell.Symbol.Id));
            EndDragonWild();
        }
    }

    private G036_WildObjectCtrl WildOf(Gs.CommonBuffCell cell) => listWildObject[WildLists.IndexOf(cell)];

    /// <summary>The faces below take the wilds too, so that wins show them. Tells whether one is new.</summary>
    private bool PutUp()
    {
        foreach (var cell in _lists.Table.Concat(_lists.Links))
        {
            View.Faces[cell.Point.X][cell.Point.Y].Show(cell.Symbol.Id);
            if (_hub.reelMgr.SymbolAt(cell.Point.X, cell.Point.Y) == Scatter)
            {
                WildOf(cell).Set_SmallSpecial();
            }
        }

        _lists.Links.ToList().ForEach(cell => WildOf(cell).SetLinkTypeWild(cell.Symbol.Id));
        // Count again, not Any, since each table wild must be set even after one has proved new.
        return _lists.Table.Count(cell => WildOf(cell).SetTableTypeWild(cell.Symbol.Id, cell.Base.Time)) > 0;
    }

    private IEnumerator<Wait> DragonWildAni()
    {
        yield return Wait.While(() => _hub.winSymbolAniSystem.bIsFastJP);
        yield return GameWait.Seconds(.6f);
        View.Shade.Node.Active = true;
        _hub.tournamentPanels.WildBall.Pulse(1.15f, .5f);
        yield return GameWait.Seconds(1);
        foreach (var cell in _lists.Dragons)
        {
            var dragon = new Node(Node, "dragon") { WorldPosition = _hub.tournamentPanels.WildBall.WorldPosition };
            _flying.Add((dragon, Run(FlyInTargetAni(dragon, cell))));
            yield return GameWait.Seconds(.85f);
        }

        // A flight takes .6 + 1.6 + .86 + .55 = 3.61 seconds, and the last one has had .85 when
        // this wait begins. The two waits make 4.26, so it lands before EndDragonWild destroys it;
        // a longer flight needs a longer wait here.
        yield return GameWait.Seconds(3.41f);
        EndDragonWild();
    }

    private IEnumerator<Wait> FlyInTargetAni(Node dragon, Gs.CommonBuffCell cell)
    {
        var wild = WildOf(cell);
        EffectKit.Sparks(new Node(dragon, "trail"), 40, new Vector2(18, 44), new Vector2(40, 160));
        FlyingDragon.Add(dragon, _theme, DragonSize);
        dragon.PopIn(.5f);
        Sounds.PlayOneOf(Sound.G036_G023_SE_FlameSwirl, LikeSounds);
        yield return GameWait.Seconds(.6f);
        World.Tweens.MoveWorld(dragon, wild.Place.WorldPosition, 1.6f).Eased(Ease.InOut);
        // Each wait is as long as the movement started just before it, so the two must be changed
        // together.
        yield return GameWait.Seconds(1.6f);
        Sounds.PlayOneOf(Sound.G036_SE_Dragon_Fly, LikeSounds);
        World.Tweens.Scale(dragon, .5f, .86f).Eased(Ease.InBack);
        yield return GameWait.Seconds(.86f);
        Sounds.PlayOneOf(Sound.G036_G018_SE_MeterAdded, LikeSounds);
        EffectKit.Rays(dragon, 0, 0, 700);
        yield return GameWait.Seconds(.55f);
        wild.SetDragonTypeWild(cell.Symbol.Id);
        // The dragon is only hidden here; it stays in _flying until EndDragonWild destroys it with
        // the others.
        dragon.Active = false;
    }

    private void EndDragonWild()
    {
        foreach (var (dragon, flight) in _flying)
        {
            // The flight and its movements end before the node is destroyed, or they would go on
            // working on a dragon that is gone.
            flight.Stop();
            World.Tweens.Kill(dragon);
            dragon.Destroy();
        }

        _flying.Clear();
        _hub.tournamentPanels.WildBall.Calm();
        View.Shade.Node.Active = false;
        enumerator_DragonWildAni = null;
    }
}
