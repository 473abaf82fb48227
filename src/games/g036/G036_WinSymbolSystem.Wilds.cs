using static Kavora.Games.G036.G036_GameManager;
using LinkWildType = Kavora.Games.G036.G036_LinkWildRecovery.LinkWildType;
using Sound = Kavora.Games.G036.G036_SoundSystem.Sound;

namespace Kavora.Games.G036;

/// <summary>The wilds that the server keeps on the cells, and the fire between them.</summary>
public sealed partial class G036_WinSymbolSystem
{
    private const int FixedWild = 6;

    private readonly G036_WildObjectCtrl[] _listWildObject;
    private readonly Dictionary<LinkWildType, Queue<G036_LinkWildRecovery>> _firePools = [];

    /// <summary>The wilds that stand for some spins.</summary>
    private List<Gs.CommonBuffCell> _tableBuffList = [];

    /// <summary>The wilds that fill the gaps between the others, for one spin.</summary>
    private List<Gs.CommonBuffCell> _linkBuffList = [];

    private StepTask? _comingBack;

    /// <summary>The paid spins' wilds, which wait while other games are played.</summary>
    private WildLists _bgBuffList = new(null, null, null, null);

    /// <summary>What the shown wilds were chosen from. After free games that is not the last reply.</summary>
    private WildLists _shownBuffList = new(null, null, null, null);

    public bool bHaveLinkWild => _linkBuffList.Count > 0;

    private WildLists Current =>
        new(Hub.gameData.commonBuffList_Begin, Hub.gameData.commonBuffList_End, Hub.gameData.commonBuffList_Remove, Hub.gameData.commonBuffList_Run);

    public void ReelWildInit()
    {
        _comingBack?.Stop();
        Array.ForEach(_listWildObject, wild => wild.WildObject_Init());
    }

    internal void ShowFixedWilds(WinnerType type) => type.Cells.ToList().ForEach(cell => _listWildObject[cell].SetFixedWild(FixedWild));

    /// <param name="bRecover">The player comes back, and the server tells them apart.</param>
    public void SaveBG_BuffList(bool bRecover)
    {
        var info = Hub.gameData.extraInfo;
        _bgBuffList = bRecover ? new(info.BgBuffBeginList, info.BgBuffEndList, info.BgBuffRemoveList, info.BgBuffRunList) : _shownBuffList;
    }

    /// <summary>Chooses the wilds that are shown next.</summary>
    /// <param name="bReadBgBuff">Those of the paid spins; otherwise those of the last reply.</param>
    public void CheckReelTableWild(bool bReadBgBuff)
    {
        var lists = _shownBuffList = bReadBgBuff ? _bgBuffList : Current;
        var begin = CellsIn(lists.Begin).Select(IndexOf).ToHashSet();
        _linkBuffList = begin.Count == 0 ? [] : [.. CellsIn(lists.Run).Where(cell => !begin.Contains(IndexOf(cell)))];
        _tableBuffList = [.. CellsIn(lists.End), .. CellsIn(lists.Remove).ExceptBy(_linkBuffList.Select(IndexOf), IndexOf)];
    }

    /// <summary>The cells have landed: the wilds take their places, and fire runs between them.</summary>
    public void SetWildInfo()
    {
        _comingBack?.Stop();
        _tableBuffList.ForEach(PutUp);
        _linkBuffList.ForEach(PutUpLink);
        ShowLinkFireFx();
    }

    /// <summary>Wilds that stood before a break come back one after another.</summary>
    public void SetWildInfo_Recover()
    {
        _comingBack?.Stop();
        _comingBack = Hub.Run(ComeBack(_tableBuffList, _linkBuffList));
    }

    /// <summary>The faces below take the wilds too, so that wins show them.</summary>
    public void SetWindTableFace() =>
        _tableBuffList.Concat(_linkBuffList).ToList().ForEach(cell => Turn(cell.Point.X, cell.Point.Y, cell.Symbol.Id));

    public void SpinSetWild()
    {
        _comingBack?.Stop();
        if (_listWildObject.Count(wild => wild.SetSpinWildObject()) > 0)
        {
            Sounds.Play(Sound.G036_G015_SE_MeterON);
        }

        Array.ForEach(_listWildObject, wild => wild.Exit_Special());
    }

    /// <summary>A cell's face becomes another symbol.</summary>
    private void Turn(int reel, int row, int symbol)
    {
        FaceAt(reel, row).m_iReelFaceSymbol = symbol;
        View.FaceAt(reel, row).Show(symbol);
    }

    private static int IndexOf(Gs.CommonBuffCell cell) => cell.Point.X * Rows + cell.Point.Y;

    private static IEnumerable<Gs.CommonBuffCell> CellsIn(Gs.CommonBuffList? list) =>
        list?.List.Where(buff => buff.BuffType == Gs.EnumBuffType.BuffCell).Select(buff => buff.Cell) ?? [];

    private G036_WildObjectCtrl WildOf(Gs.CommonBuffCell cell) => _listWildObject[IndexOf(cell)];

    private IEnumerator<Wait> ComeBack(List<Gs.CommonBuffCell> table, List<Gs.CommonBuffCell> links)
    {
        yield return .3f;
        foreach (var cell in table)
        {
            yield return .1f;
            PutUp(cell);
        }

        foreach (var cell in links)
        {
            yield return Wait.Frame;
            PutUpLink(cell);
        }
    }

    private void PutUp(Gs.CommonBuffCell cell)
    {
        Shrink(cell);
        WildOf(cell).SetTableTypeWild(cell.Symbol.Id, cell.Base?.Time ?? 0);
        Sounds.Play(Sound.G036_G018_SE_MeterAdded);
    }

    private void PutUpLink(Gs.CommonBuffCell cell)
    {
        Shrink(cell);
        WildOf(cell).SetLinkTypeWild(cell.Symbol.Id);
    }

    /// <summary>A hatchling below a wild stays in sight.</summary>
    private void Shrink(Gs.CommonBuffCell cell)
    {
        if (SymbolAt(cell.Point.X, cell.Point.Y) == Scatter)
        {
            WildOf(cell).Set_SmallSpecial();
        }
    }

    /// <summary>From each wild of the table to the next one on its reel and in its row, where there is a gap.</summary>
    private void ShowLinkFireFx()
    {
        if (!bHaveLinkWild)
        {
            return;
        }

        foreach (bool isOnReel in (bool[])[true, false])
        {
            foreach (var line in _tableBuffList.OrderBy(IndexOf).GroupBy(cell => isOnReel ? cell.Point.X : cell.Point.Y))
            {
                foreach (var (first, second) in line.Zip(line.Skip(1)))
                {
                    int cells = second.Point.X - first.Point.X + second.Point.Y - first.Point.Y + 1;
                    if (cells > 2)
                    {
                        Link(first, second, G036_LinkWildRecovery.KindOf(cells, isOnReel));
                    }
                }
            }
        }
    }

    private void Link(Gs.CommonBuffCell first, Gs.CommonBuffCell second, LinkWildType kind)
    {
        if (!_firePools.TryGetValue(kind, out var pool))
        {
            _firePools[kind] = pool = new();
        }

        var fire = pool.Count > 0 ? pool.Dequeue() : new G036_LinkWildRecovery(_tfWinSymSystem, _theme, kind);
        fire.Burn(MiddleOf(first.Point.X, first.Point.Y), MiddleOf(second.Point.X, second.Point.Y), () => pool.Enqueue(fire));
        Sounds.Play(Sound.G036_G001_SE_JackpotFire);
    }

    /// <summary>What stood before a spin, what stands after it, what leaves with it, and all that were wild in it.</summary>
    private sealed record WildLists(Gs.CommonBuffList? Begin, Gs.CommonBuffList? End, Gs.CommonBuffList? Remove, Gs.CommonBuffList? Run);
}
