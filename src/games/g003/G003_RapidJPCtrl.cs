namespace Kavora.Games.G003;

/// <summary>The plate of one drum jackpot. When it is won its drum rolls, and the plate trembles with it.</summary>
internal sealed class G003_RapidJPCtrl : JackpotPlate
{
    private const float Width = 168;
    private const float Height = 66;
    private const float Upright = 1.08f;
    private const float Gap = 5;

    /// <summary>Upright, the greatest stand in a row of their own over the others.</summary>
    private const int Greatest = 2;

    private const float Beat = .125f;
    private const int Beats = 12;

    public G003_RapidJPCtrl(Node group, SlotTheme theme, int place)
        : base(group, Width, Height, theme.World.Art[theme.Own("thunder-drum")], 27, "g003_bet")
    {
        int fromTop = G003_RapidJPManager.Plates - 1 - place;
        bool isGreat = fromTop < Greatest;
        float column = isGreat ? fromTop - Greatest / 2f : fromTop - (G003_RapidJPManager.Plates + Greatest) / 2f;
        Node.Stands(
            new Place(5, 62 + fromTop * (Height + 4), Width, Height),
            new Place(360 + Gap / 2 + column * (Upright * Width + Gap), isGreat ? 116 : 116 + Upright * Height + Gap, Width, Height, Upright));
        Written(Node.Text("", 19, 18, new TextLook(30, Face.Gold, 5))).Set(G003_RapidJPManager.LeastCount + place);
    }

    /// <summary>The head of an open plate tells the bet; the drum beside it bears the number of drums.</summary>
    protected override void NameOpen(decimal bet) => Title.Says("g003_bet", FormattableString.Invariant($"{bet}"));

    public void PlayEffectWin()
    {
        Shine();
        Node.World.Tweens.Stretch(Icon, new(1.7f), Beat).Loops(Beats, true);
        Node.World.Tweens.Shift(Node, new(0, 5), Beat).Loops(Beats, true);
    }
}
