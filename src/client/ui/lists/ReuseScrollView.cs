/*
 * Shows a long list through a few live items that follow the scroll position. OnCreated prepares
 * the content for the direction; the owner then sets entries and callbacks and calls BuildContent,
 * which starts listening and sizes the content for the whole list. Each scroll event reaches
 * OnScrolled, which moves items from the linked list of shown ones to the pool, binds entries that
 * come in and then runs the scroll callback. The linked list stays in the order of the entries
 * without holes, so its first and last items tell which entry comes next at either end.
 */
using System.Numerics;

namespace Kavora.Client;

/// <summary>
/// A long list that keeps only the items which cover its window. Items that have left it wait in a pool until an entry of their kind
/// comes in. Places along the list are counted from its start.
/// </summary>
public class ReuseScrollView(Node node) : Component(node)
{
    /// <summary>Bounds every loop, should an entry have no length.</summary>
    private const int WHILE_RETRY_TIMES = 1000;

    public Direction ScrollDirection;
    public Node rectTransform = node;

    /// <summary>The area that scrolls; where none is set, that of the same object.</summary>
    public ScrollArea? scrollRect;

    /// <summary>
    /// The gap between neighbours; there is none before the first entry or after the last.
    /// </summary>
    public float spacing;

    private readonly LinkedList<ReuseItem> _itemsLinkedList = new();
    private readonly List<ReuseItem> _itemHideList = [];
    private IReadOnlyList<ReuseItemData> _itemDataList = [];
    private Vector2 _scrollPosition;
    private Action<ReuseItem>? _actionUpdateItem;
    private Action<ReuseItem>? _actionOnScroll;

    private bool IsVertical => ScrollDirection == Direction.Vertical;

    /// <summary>
    /// Found or made on first use and then kept in scrollRect, so an area of the owner's choice has
    /// to be set before anything reads this.
    /// </summary>
    private ScrollArea Area => scrollRect ??= Node.Get<ScrollArea>() ?? new ScrollArea(Node, new Node(Node, "content"), !IsVertical, IsVertical);

    private float ViewLength => IsVertical ? rectTransform.Size.Y : rectTransform.Size.X;

    /// <summary>
    /// Scrolling on moves the content up, or to the left where X falls; the sign makes both a
    /// distance that grows from the list's start.
    /// </summary>
    private float ActiveHeadEdge => IsVertical ? Area.Offset.Y : -Area.Offset.X;

    private float ActiveTailEdge => ActiveHeadEdge + ViewLength;

    private float CellsHeadEdge => _itemsLinkedList.First is { } head ? StartOf(head.Value) : 0;

    private float CellsTailEdge => _itemsLinkedList.Last is { } tail ? EndOf(tail.Value) : 0;

    /// <summary>
    /// Reads ScrollDirection, so a later change of direction needs another call. It also removes
    /// the area's listeners and therefore has to come before BuildContent.
    /// </summary>
    public void InitReuseScrollView()
    {
        Area.Horizontal = !IsVertical;
        Area.Vertical = IsVertical;
        var content = Area.Content;
        // Pinned at the start and stretched across the other axis, the content grows only towards
        // the list's end.
        content.Pivot = new Vector2(0, 1);
        content.AnchorMin = IsVertical ? new Vector2(0, 1) : Vector2.Zero;
        content.AnchorMax = IsVertical ? Vector2.One : new Vector2(0, 1);
        content.Position = content.SizeDelta = Vector2.Zero;
        Area.RemoveAllListeners();
    }

    public void SetReuseItemData(IReadOnlyList<ReuseItemData> list) => _itemDataList = list;

    public void SetItemUpdataAction(Action<ReuseItem>? action) => _actionUpdateItem = action;

    public void SetOnScrollAction(Action<ReuseItem>? action) => _actionOnScroll = action;

    /// <summary>Called once for each view, after its entries and callbacks are set.</summary>
    public void BuildContent()
    {
        Area.AddListener(OnScrolled);
        ReloadData();
    }

    /// <summary>Builds everything anew from the start of the list.</summary>
    public void ReloadData()
    {
        // Three entries of 100 with a spacing of 10 give StartOf(3) = 330, less the gap after the
        // last: 320. An empty list would otherwise come out as minus one gap.
        float length = _itemDataList.Count == 0 ? 0 : StartOf(_itemDataList.Count) - spacing;
        var content = Area.Content;
        content.SizeDelta = IsVertical
            ? content.SizeDelta with { Y = Math.Max(length, ViewLength) }
            : content.SizeDelta with { X = Math.Max(length, ViewLength) };
        // Waiting items go too: Bind matches them by kind alone, and in a new list the same kind
        // may have another template.
        foreach (var item in _itemsLinkedList.Concat(_itemHideList))
        {
            item.Node.Destroy();
        }

        _itemsLinkedList.Clear();
        _itemHideList.Clear();
        // AnchorMin is also the normalized start: (0, 1) for a vertical list, (0, 0) for a
        // horizontal one.
        Area.NormalizedPosition = content.AnchorMin;
    }

    public void OnScrolled(Vector2 position)
    {
        var delta = position - _scrollPosition;
        // The vertical position falls from 1 to 0 on the way to the end, so its sign is turned:
        // from 1 to .8 gives .2. Positive means onward in both directions, and only the sign is
        // used.
        float ahead = IsVertical ? -delta.Y : delta.X;
        // Taking out comes first, so that filling can use the items just released instead of
        // making copies.
        ReuseItems(ahead);
        FillItems(ahead);
        _scrollPosition = position;
        ScrollActionActiveOnNoScrolling();
    }

    /// <summary>Brings an entry to the middle of the window; at once without a duration.</summary>
    public void Navigate(int index, float duration)
    {
        if (index < 0 || index >= _itemDataList.Count)
        {
            World.Log.Error("Wrong Index For Scroll View Navigate", this);
            return;
        }

        float room = IsVertical ? Area.Room.Y : Area.Room.X;
        var pivot = _itemDataList[index].ObjPrefab().FormFor(Node).Pivot;
        // With 11 entries of 100, a spacing of 10, a window of 300, a room of 900 and a pivot of
        // .5, entry 5 gives 550 + 50 - 150 = 450, so part is .5. The clamp keeps entries near the
        // ends off the middle rather than scrolling past the list.
        float wanted = StartOf(index) + GetItemSize(index) * (1 - (IsVertical ? pivot.Y : pivot.X)) - ViewLength / 2;
        float part = room <= 0 ? 0 : Math.Clamp(wanted / room, 0, 1);
        var target = IsVertical ? new Vector2(0, 1 - part) : new Vector2(part, 0);
        // Also needed before a jump without duration, as a tween still running would move the list
        // away again.
        World.Tweens.Kill(Area);
        if (duration <= 0)
        {
            Area.NormalizedPosition = target;
        }
        else
        {
            World.Tweens.To(() => Area.NormalizedPosition, place => Area.NormalizedPosition = place, target, duration, Area);
        }
    }

    /// <summary>
    /// Measured on the template, so entries without an item count too. ReuseItems relies on the 0
    /// for an index outside the list, because it asks before it checks the range.
    /// </summary>
    public float GetItemSize(int index)
    {
        if (index < 0 || index >= _itemDataList.Count)
        {
            return 0;
        }

        var size = _itemDataList[index].ObjPrefab().FormFor(Node).Size;
        return IsVertical ? size.Y : size.X;
    }

    /// <summary>
    /// The view's own list, which changes with scrolling; GetItemsLinkedListByList gives a copy
    /// that does not.
    /// </summary>
    public LinkedList<ReuseItem> GetItemsLinkedList() => _itemsLinkedList;

    public List<ReuseItem> GetItemsLinkedListByList() => [.. _itemsLinkedList];

    /// <summary>
    /// Needs at least one shown item, as ElementAt throws on an empty list. Of four items it takes
    /// the third.
    /// </summary>
    public int GetItemMidDataIndex() => _itemsLinkedList.ElementAt(_itemsLinkedList.Count / 2).dataIndex;

    public ReuseItem? GetReuseItemInShowListByIndex(int index) => _itemsLinkedList.FirstOrDefault(item => item.dataIndex == index);

    public void UpdataReuseItemOnNoScrolling() => CallAll(_actionUpdateItem);

    public void ScrollActionActiveOnNoScrolling() => CallAll(_actionOnScroll);

    public static float TwoPointDistancePowerV2(Vector2 a, Vector2 b) => Vector2.DistanceSquared(a, b);

    protected override void OnCreated() => InitReuseScrollView();

    private void CallAll(Action<ReuseItem>? action)
    {
        if (action is null)
        {
            return;
        }

        // The action must not cause items to be added or removed: the enumerator throws when the
        // list changes during the loop.
        foreach (var item in _itemsLinkedList)
        {
            action(item);
        }
    }

    private float StartOf(ReuseItem item) => IsVertical ? -item.Top : item.Left;

    private float EndOf(ReuseItem item) => IsVertical ? -item.Bottom : item.Right;

    private float StartOf(int index)
    {
        float start = 0;
        for (int i = 0; i < index; i++)
        {
            start += GetItemSize(i) + spacing;
        }

        return start;
    }

    /// <summary>Takes out what has left the window.</summary>
    private void ReuseItems(float ahead)
    {
        for (int tries = 0; tries < WHILE_RETRY_TIMES && _itemsLinkedList is { First: { } head, Last: { } tail }; tries++)
        {
            // The entry that would come in at the other end sets how far the leaving item must be
            // out. With equal lengths of 100, a head that starts at 200 goes when the window
            // starts at 300. Once the list's last entry is shown, no more heads are taken out, and
            // likewise no tails at the first entry. A leap can empty the list, which ends the
            // loop.
            int next = ahead > 0 ? tail.Value.dataIndex + 1 : head.Value.dataIndex - 1;
            bool isOut = ahead > 0 ? ActiveHeadEdge >= CellsHeadEdge + GetItemSize(next) : ActiveTailEdge <= CellsTailEdge - GetItemSize(next);
            if (ahead == 0 || next < 0 || next >= _itemDataList.Count || !isOut)
            {
                return;
            }

            var gone = ahead > 0 ? head : tail;
            _itemsLinkedList.Remove(gone);
            _itemHideList.Add(gone.Value);
        }
    }

    /// <summary>Adds what has entered the window.</summary>
    private void FillItems(float ahead)
    {
        if (_itemsLinkedList.Count == 0 && _itemDataList.Count > 0)
        {
            AddFirstItem();
            // The one item stands at the window's start, so the rest must be filled onward,
            // whichever way the scroll went.
            ahead = 1;
        }

        for (int tries = 0; tries < WHILE_RETRY_TIMES && _itemsLinkedList is { First: { } head, Last: { } tail }; tries++)
        {
            // A new entry is due when the window reaches the place where it would start: with a
            // tail ending at 290 and a spacing of 10, at 300.
            if (ahead > 0 && ActiveTailEdge >= CellsTailEdge + spacing && tail.Value.dataIndex + 1 < _itemDataList.Count)
            {
                AddCellToLast(tail.Value);
            }
            else if (ahead < 0 && ActiveHeadEdge <= CellsHeadEdge - spacing && head.Value.dataIndex > 0)
            {
                AddCellToFirst(head.Value);
            }
            else
            {
                return;
            }
        }
    }

    /// <summary>Begins with the entry at the window's start, so that a leap over a long list makes few items.</summary>
    private void AddFirstItem()
    {
        int index = 0;
        float start = 0;
        // Entries of 100 with a spacing of 10 and a window that starts at 250 give index 2 at 220.
        // The loop stops at the last entry at the latest.
        for (; index < _itemDataList.Count - 1 && start + GetItemSize(index) + spacing <= ActiveHeadEdge; index++)
        {
            start += GetItemSize(index) + spacing;
        }

        var item = Bind(index, true);
        PlaceStart(item, start);
        _itemsLinkedList.AddLast(item);
    }

    private void AddCellToLast(ReuseItem tail)
    {
        var item = Bind(tail.dataIndex + 1, true);
        PlaceStart(item, EndOf(tail) + spacing);
        _itemsLinkedList.AddLast(item);
    }

    private void AddCellToFirst(ReuseItem head)
    {
        var item = Bind(head.dataIndex - 1, false);
        // Bind has already set dataIndex to the new entry. With a head at 330, a spacing of 10 and
        // a length of 100 it starts at 220.
        PlaceStart(item, StartOf(head) - spacing - GetItemSize(item.dataIndex));
        _itemsLinkedList.AddFirst(item);
    }

    private void PlaceStart(ReuseItem item, float start)
    {
        if (IsVertical)
        {
            item.Top = -start;
            // Offsets of 0 together with the content's anchors, set in Bind, make the item span
            // the list's width.
            item.SetOffsetHorizontal(0, 0);
        }
        else
        {
            item.Left = start;
            item.SetOffsetVertical(0, 0);
        }
    }

    /// <summary>An item for an entry: a waiting one of its kind, or a new one.</summary>
    private ReuseItem Bind(int index, bool rOnward)
    {
        var data = _itemDataList[index];
        var item = _itemHideList.Find(waiting => waiting.kindIndex == data.KindID());
        if (!item.Exists())
        {
            var copy = data.ObjPrefab().Copy(Area.Content).Node;
            item = copy.Get<ReuseItem>() ?? new ReuseItem(copy);
            item.SetAnchors(Area.Content.AnchorMin, Area.Content.AnchorMax);
        }

        _itemHideList.Remove(item);
        // Both indices are set before the update action, which reads them to know what to draw.
        // The item gets its place only after Bind returns, so the action cannot rely on its
        // position.
        item.dataIndex = index;
        item.kindIndex = data.KindID();
        item.UpdateSetDataToItem(_actionUpdateItem);
        item.Node.Active = true;
        // Keeps the shown nodes in the order of their entries: last when added at the end, first
        // when added at the start.
        item.Node.SiblingIndex = rOnward ? int.MaxValue : 0;
        return item;
    }
}
