/*
 * Keeps one paw for each cell and ties them to the count in the village panel. Expect marks the
 * cells that earned points, ShowFootMark shows a paw when its cell rests, and MoveFootMarks sends
 * the marked ones to the house.
 */
using Sound = Kavora.Games.G011.G011_SoundSystem.Sound;

namespace Kavora.Games.G011;

/// <summary>The paws of all cells. Those of a spin fly together, and the count moves once.</summary>
public sealed class G011_FootMarkMgr : Component
{
    public readonly List<G011_FootMark> listFootMark;

    private readonly G011_GameManager _hub;

    internal G011_FootMarkMgr(Node screen, G011_GameManager hub, ReelsView view, SlotTheme theme)
        : base(view.NewLayer("paws"))
    {
        _hub = hub;
        Node.MoveTo(screen);
        // The index is column * Rows + row, and Expect reckons it the same way; with 3 rows,
        // column 2 and row 1 give 7.
        listFootMark = [.. CellColumns.All.Select(cell => new G011_FootMark(view.OnCell(Node, cell / CellColumns.Rows, cell % CellColumns.Rows), theme))];
    }

    /// <summary>A cell has come to rest. Points that came without a paw are counted then.</summary>
    public void ShowFootMark(int iMarkNum)
    {
        if (listFootMark[iMarkNum].bNeedShow)
        {
            listFootMark[iMarkNum].ShowMark();
        }
        else if (_hub.housePanel.qFootMark.Count > 0 && !listFootMark.Exists(mark => mark.bNeedShow))
        {
            // Not reached while any paw is marked, since its landing will take the total.
            _hub.housePanel.UpdateFootMark();
        }
    }

    public void MoveFootMarks()
    {
        var marks = listFootMark.FindAll(mark => mark.bNeedShow);
        if (marks.Count == 0)
        {
            return;
        }

        _hub.soundSystem.Play(Sound.G011_SE_DenmoorBonusLightPoint);
        // Only the first paw carries the callback, as each call takes one total from the queue; a
        // callback on each of three paws would take three.
        marks.ForEach(mark => mark.MoveMark(_hub.green.House.Door, mark.Is(marks[0]) ? _hub.housePanel.PlayBaseHouseMarkIn : null));
    }

    internal void Expect(IEnumerable<Gs.EarnPoint> earned)
    {
        foreach (var paw in earned.Where(paw => paw.IsFromSymbol))
        {
            var mark = listFootMark[paw.SymbolLocate.X * CellColumns.Rows + paw.SymbolLocate.Y];
            (mark.bNeedShow, mark.iFootMarkPoint) = (true, paw.Points);
        }
    }
}
