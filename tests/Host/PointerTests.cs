/*
 * Tests which picture receives a press and how scroll areas answer to hand and wheel. Input is put
 * into the world's queue and takes effect when a frame runs, which is why Click and Wheel each end
 * with Run. Buttons made by NewButton write their names into a shared list of clicks. NewRow
 * builds the horizontal list that the wheel, fling and page tests use.
 */
using Kavora.Host;

namespace Kavora.Tests.Host;

public class PointerTests
{
    private readonly World _world = TestWorld.New();
    private readonly Node _canvas;
    private readonly List<string> _clicks = [];

    public PointerTests()
    {
        _canvas = _world.NewCanvas("canvas");
        _canvas.Attach();
    }

    [Fact]
    public void The_topmost_picture_in_draw_order_gets_the_press()
    {
        // The two buttons overlap between x 120 and 200, and the clicks at 150 fall into both.
        var low = NewButton("low", 100, 100);
        var high = NewButton("high", 120, 100);
        _world.Run(1);
        Click(150, 120);
        low.Node.Order = 5;
        Click(150, 120);
        low.Node.Touchable = false;
        Click(150, 120);
        // A button that is not interactable logs nothing, so the fourth click leaves only three
        // names.
        high.Interactable = false;
        Click(150, 120);
        Assert.Equal(["high", "low", "high"], _clicks);
    }

    [Fact]
    public void Another_order_is_the_one_that_a_new_look_at_the_tree_would_give()
    {
        var nodes = new List<Node> { _canvas };
        for (int i = 0; i < 24; i++)
        {
            // Each node gets up to three children, and the index i / 3 points to one already in
            // the list. With all of them at the same corner, the point 5, 5 lies in every button.
            nodes.Add(NewButton($"{i}", 0, 0, nodes[i / 3]).Node);
        }

        _ = new SortGroup(nodes[5]);
        _world.Run(1);
        // The fixed seed repeats the same changes on each run.
        var chance = new Random(1);
        for (int i = 0; i < 200; i++)
        {
            // The canvas at index 0 is left out, and one draw in eight takes the order away again.
            nodes[chance.Next(1, nodes.Count)].Order = chance.Next(8) is > 0 and var order ? order : null;
            var moved = _world.Order.AllAt(5, 5);
            // Hiding and showing the canvas forces the order to be built anew. The list in moved
            // has to be read before this, as it is the one under test.
            _canvas.Visible = false;
            _canvas.Visible = true;
            Assert.Equal(_world.Order.AllAt(5, 5), moved);
        }
    }

    [Fact]
    public void Masks_cut_pictures_and_presses()
    {
        var window = new Node(_canvas, "window").At(0, 0, 200, 200);
        _ = new RectMask(window);
        var button = NewButton("inside", 150, 50, window);
        _world.Run(1);
        Click(190, 70);
        // The point 220 is inside the button, which reaches to 250, but outside the window that
        // masks it.
        Click(220, 70);
        Assert.Equal(["inside"], _clicks);

        float right = 0;
        foreach (var vertex in _world.Picture.Vertices)
        {
            right = Math.Max(right, vertex.X);
        }

        Assert.Equal(200, right, .01f);
        // The mask cuts what is drawn, not the node itself, which keeps its width though only 50
        // of it show.
        Assert.True(button.Node.Size.X > 50);
    }

    [Fact]
    public void A_dragged_list_takes_the_click_from_its_buttons()
    {
        var window = new Node(_canvas, "window").At(0, 0, 200, 200);
        var content = new Node(window, "content") { Pivot = new(.5f, 1) };
        content.At(0, 0, 200, 1000);
        var list = new ScrollArea(window, content, false, true);
        NewButton("row", 20, 20, content);
        _world.Run(1);
        Assert.Equal(1, list.NormalizedPosition.Y, .001f);
        _world.Input.Put(new InputEvent(InputKind.Down, 50, 40));
        // The hand moves 20 up and stays over the button, so without the drag this would count as
        // a click.
        _world.Input.Put(new InputEvent(InputKind.Move, 50, 20));
        _world.Input.Put(new InputEvent(InputKind.Up, 50, 20));
        _world.Run(1);
        Assert.Empty(_clicks);
        Assert.True(list.NormalizedPosition.Y < 1);
        _world.Run(200);
        list.NormalizedPosition = new(0, 0);
        // Position 0 is the bottom, where a content of 1000 in a window of 200 has moved by 800.
        Assert.Equal(800, list.Offset.Y, .01f);
    }

    [Fact]
    public void The_wheel_glides_on_by_a_part_of_the_window_and_ends_with_the_list()
    {
        var list = NewRow(3000);
        Wheel(-1);
        // After one frame the list is on its way but has not yet covered the 100 that a notch is
        // worth here, a sixth of the window.
        Assert.InRange(-list.Offset.X, 1, 99);
        Wheel(-1);
        _world.Run(60);
        Assert.Equal(200, -list.Offset.X, .01f);
        for (int i = 0; i < 30; i++)
        {
            Wheel(-1);
        }

        _world.Run(60);
        // The notches ask for 3200, but a content of 3000 in a window of 600 can move by only
        // 2400.
        Assert.Equal(2400, -list.Offset.X, .01f);
    }

    [Fact]
    public void A_list_flies_on_from_a_moving_hand_and_rests_with_a_still_one()
    {
        var list = NewRow(6000);
        // These are the frames the hand rests before it lets go. After 0 or 2 the list must fly on
        // by more than 500; after 25 it may move by less than 5.
        foreach (int still in (int[])[0, 2, 25])
        {
            list.NormalizedPosition = new(0, 1);
            _world.Input.Put(new InputEvent(InputKind.Down, 500, 40));
            // Four moves, from 460 down to 340, one in each frame, give the list its speed. The
            // release at 340 adds no movement.
            for (float x = 460; x > 300; x -= 40)
            {
                _world.Input.Put(new InputEvent(InputKind.Move, x, 40));
                _world.Run(1);
            }

            _world.Run(still);
            float held = list.Offset.X;
            _world.Input.Put(new InputEvent(InputKind.Up, 340, 40));
            _world.Run(100);
            Assert.Equal(still < 25, held - list.Offset.X > 500);
            Assert.True(still < 25 || held - list.Offset.X < 5);
        }
    }

    [Fact]
    public void Pages_come_to_rest_as_whole_ones()
    {
        var list = NewRow(1800);
        list.PageWidth = 600;
        // The list is not reset between the cases, so each begins on the page where the last one
        // stopped. From page 0, a drag of 50 falls back and one of 100 turns the page; three
        // notches stop at page 2, the last. Parts of a notch add up even across cases: three
        // quarters leave page 1 as it is, and the one quarter of the last case completes the notch
        // back to 0.
        foreach (var (notches, drag, page) in ((float[], float, int)[])
            [([-1], 0, 1), ([-1, 1], 0, 1), ([1, 1], 0, 0), ([], -50, 0), ([], -100, 1), ([], 250, 0), ([-1, -1, -1], 0, 2), ([-1], 90, 1),
            ([.25f, .25f, .25f], 0, 1), ([.25f], 0, 0)])
        {
            Array.ForEach(notches, Wheel);
            _world.Input.Put(new InputEvent(InputKind.Down, 300, 40));
            _world.Input.Put(new InputEvent(InputKind.Move, 300 + drag, 40));
            _world.Run(20);
            _world.Input.Put(new InputEvent(InputKind.Up, 300 + drag, 40));
            _world.Run(60);
            Assert.Equal(page, -list.Offset.X / 600, .001f);
        }
    }

    private ScrollArea NewRow(float length)
    {
        var window = new Node(_canvas, "window").At(0, 0, 600, 200);
        // The window needs a picture that can be hit, or the pointer would find nothing between
        // the buttons.
        _ = new Image(window, _world.Art.White) { Hit = true };
        var list = new ScrollArea(window, new Node(window, "content").At(0, 0, length, 200), true, false);
        // A wheel event carries no position, so the pointer has to be brought over the list first.
        _world.Input.Put(new InputEvent(InputKind.Move, 300, 40));
        _world.Run(1);
        return list;
    }

    private void Wheel(float notches)
    {
        _world.Input.Put(new InputEvent(InputKind.Wheel, 0, notches));
        _world.Run(1);
    }

    private Button NewButton(string name, float x, float y, Node? parent = null)
    {
        var node = new Node(parent ?? _canvas, name).At(x, y, 100, 50);
        var button = new Button(node, new Image(node, _world.Art.White));
        button.AddClick(() => _clicks.Add(name));
        return button;
    }

    private void Click(float x, float y)
    {
        // Press and release fall into the same frame, and a click must come of it all the same.
        _world.Input.Put(new InputEvent(InputKind.Down, x, y));
        _world.Input.Put(new InputEvent(InputKind.Up, x, y));
        _world.Run(1);
    }
}
