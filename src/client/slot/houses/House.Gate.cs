namespace Kavora.Client;

/// <summary>What the gate to a feature's house has to know of it.</summary>
public sealed partial class House
{
    /// <summary>The wheel whose rim stands round the house's doorway; null where a frame does.</summary>
    public WheelDress? Rim => _list["doorway"] is null ? WheelDress : null;

    /// <summary>The gate to the house is a disc: before a wheel, or in a hollow that has its own edge.</summary>
    public bool IsRound => Rim?.IsRound ?? _list.HasRoundDoorway;

    /// <summary>The frame round the doorway comes and goes with the gate: none stands in the house once that is open.</summary>
    public bool IsFrameOfGate => Rim is null && !IsRound && (_list["doorway"] is not null || !_list.HasFrame);

    /// <summary>What the gate shuts over on the way home where taller reels have come meanwhile; null where they are those that it opened on.</summary>
    public Node? TallReels { get; set; }

    /// <summary>Puts on the still picture what the feature itself has there from the start.</summary>
    public Action<Node>? Furnish { get; set; }

    /// <summary>What a gate closes over: the boards or the wheel, without their frame, or a hollow in the land, which is as large as the window has that.</summary>
    public Rect Doorway(bool isUpright)
    {
        string form = isUpright ? "upright" : "wide";
        if (_list.HasRoundDoorway)
        {
            var (hollow, middle, cover) = (_list.Doorway(form)!.Value, MiddleOfLand(isUpright), World.Screen.Cover);
            var grown = Grown(hollow);
            if (!isUpright || _list.Layers.FirstOrDefault(static layer => layer is { IsHigh: true, Upright: not null })?.Upright is not { } land)
            {
                return grown;
            }

            // In a tall window the land round it is drawn out to the upper edge.
            land = Grown(land);
            float higher = Math.Max(1, (land.Top + 2 * World.Screen.Beyond.Y) / land.H);
            return grown with { Y = land.Top - (land.Top - grown.Y) * higher, H = grown.H * higher };

            Rect Grown(Rect box) => new(middle.X + (box.X - middle.X) * cover, middle.Y + (box.Y - middle.Y) * cover, box.W * cover, box.H * cover);
        }

        return (_part > 0 ? _list.Doorway(form, _sets) : null) ?? _list.Doorway(form) ?? WheelDress?.Opening(form) ?? _stage.View.Opening(isUpright);
    }

    /// <summary>A picture of the house and its doorway in which nothing moves, without what comes later.</summary>
    public void BuildStill(Node on)
    {
        var layers = _list.Layers.Where(layer => !layer.IsLate).Select(layer => layer.First ?? layer).ToLookup(layer => layer.Order is "backdrop" or "back");
        var behind = new Node(on, "behind").Fill();
        on.OnForm(isUpright => HangOnReels(behind, isUpright));
        HouseKit.Build(behind, layers[true], moves: false, stand: Stand);
        AddFloor(behind);
        if (Rim is null && !IsRound)
        {
            AddFrame(on);
        }

        foreach (var pieces in layers[false].GroupBy(layer => _list.FitOf(layer.Order)))
        {
            var group = pieces.Key == WindowFit.None ? on : new Node(on, "fitted") { Window = pieces.Key }.Fill();
            HouseKit.Build(group, pieces, moves: false, stand: Stand);
        }

        Rim?.BuildRim(on);
        Furnish?.Invoke(on);
    }

    /// <summary>Adds a frame that looks like the house's own from the start, so that no other house dresses it.</summary>
    internal void AddFrame(Node on)
    {
        var (wide, upright) = (_stage.View.Wide.Border, _stage.View.Upright.Border);
        var lights = ReelKit.AddFrame(on, _stage.Theme, "frame", Around(isUpright: false, wide), Around(isUpright: true, upright), upright / wide);
        var frame = lights.Node.Up<Image>()!;
        frame.Node.OnForm(isUpright => frame.Node.Put(Around(isUpright, isUpright ? upright : wide)));
        (frame.Override, frame.Overhang, lights.Enabled) = (Frame, HasOwnFrame ? Overhang : 0, !HasOwnFrame);

        Place Around(bool isUpright, float border)
        {
            var doorway = Doorway(isUpright);
            return new Place(doorway.X - border, doorway.Y - border, doorway.W + 2 * border, doorway.H + 2 * border);
        }
    }
}
