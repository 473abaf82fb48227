/*
 * Builds one row out of kit parts and fits it to two forms of the screen. The constructor creates
 * each part at its first place and pairs that with a second one for the upright form, while the
 * OnForm callback changes the text sizes and the name's position. The owner fills the parts
 * through the properties and calls ShowButton to switch the button's text and colour.
 */
namespace Kavora.Client;

/// <summary>Icon, name, progress, prize and a button: the usual row of a panel.</summary>
public sealed class TaskRow : Component
{
    private readonly Image _face;

    public TaskRow(Node node, Action? click)
        : base(node)
    {
        Icon = RowKit.Well(node, "kit/scroll", 12, 11, 92, 88);
        // The first Place repeats the numbers the part was built with, so change both together;
        // the second goes with the upright values in OnForm.
        Icon.Node.Parent!.Stands(new Place(12, 11, 92, 88), new Place(14, 14, 132, 170));
        Name = node.Text("", 126, 35, Looks.Row, Align.Left);
        Progress = GaugeKit.Progress(node, 124, 58, 366);
        Coins = RowKit.Coins(node, 510, 28, 52, 0, Looks.Amount with { Size = 30, Edge = -1 });
        Button = ButtonKit.Long(node, Tone.Gold, "GO", 716, 18, 178, 78, click, 31);
        _face = Button.Face!;
        Progress.Node.Stands(new Place(124, 58, 366, 36), new Place(164, 64, 442, 42));
        Coins.Node.Parent!.Stands(new Place(510, 28, 52, 52), new Place(164, 122, 52, 52, 1.04f));
        Button.Node.Stands(new Place(716, 18, 178, 78), new Place(404, 112, 206, 82));
        node.OnForm(upright =>
        {
            Name.Look = Name.Look with { Size = upright ? 32 : 28 };
            Coins.Look = Coins.Look with { Size = upright ? 33 : 30 };
            Name.MoveTo(upright ? 166 : 126, upright ? 39 : 35);
        });
    }

    public FittedImage Icon { get; }

    public new Label Name { get; }

    public ProgressView Progress { get; }

    public Label Coins { get; }

    public Button Button { get; }

    /// <summary>Green collects, gold leads to the place where the task can be done.</summary>
    public void ShowButton(string text, bool collects)
    {
        string picture = collects ? "kit/button-green" : "kit/button-gold";
        var label = ButtonKit.TextOf(Button);
        label.Text = text;
        // Only the line colour is replaced, so size and other settings of the look stay.
        label.Look = label.Look with { Line = ButtonKit.Line(collects ? Tone.Green : Tone.Gold) };
        _face.Picture = World.Art[picture];
        Button.Faces = new ButtonFaces(World.Art[picture + "-pressed"]);
    }
}
