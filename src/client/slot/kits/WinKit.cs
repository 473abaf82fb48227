using System.Numerics;

namespace Kavora.Client;

/// <summary>The feast over the reels.</summary>
public static class WinKit
{
    private const float LetterSize = 112;
    private const float WideRoom = 860;
    private const float UprightRoom = 632;
    private const float StarSize = 86;
    private const float NumberSize = 130;

    /// <summary>How far the first star at each side is from the middle; the figure's face stays free.</summary>
    private const float StarsFrom = 168;
    private const float FigureWidth = 340;
    private const float FigureHeight = 270;

    /// <summary>Wide, the whole figure stands below the screen's upper edge, also while it hops.</summary>
    private const float WideFigure = .86f;

    /// <summary>The middle of the bar's total.</summary>
    private static readonly Vector2 WideTotal = new(649, 668);
    private static readonly Vector2 UprightTotal = new(360, 1030);

    /// <summary>
    /// A bent banner of big letters under the stars of its grade, the machine's figure behind it and the number below, gold light, coins that
    /// spring up behind and large ones that fall at both sides.
    /// </summary>
    public static WinView BigWin(Node screen, SlotTheme theme, WinGrade grade, int rows)
    {
        float top = new ReelForm(5, rows, jackpotReel: false, upright: true).Top;
        var group = new Node(screen, "big-win").Fill();
        var light = At("light", 350, 130);
        AddLight(light, grade.Stars);
        var jet = EffectKit.CoinJet(At("source", 380, 150), 0, 0, 8 + 10 * grade.Stars);
        Particles[] rain = [Rain(-1), Rain(1)];
        var flash = At("flash", 440, 224);
        var ring = EffectKit.WinRing(flash, 0, 0, 260);

        // It stands on the bar's total, so that it shrinks into that.
        var words = group.Box("words", 0, 0, 0, 0).Stands(new Place(WideTotal.X, WideTotal.Y, 0, 0), new Place(UprightTotal.X, UprightTotal.Y, 0, 0));
        var figure = AddFigure(OnWords("stand", 270, 16, WideFigure), theme);
        var banner = OnWords("banner", 284, 50);
        var stars = new Node[2 * grade.Stars];
        var number = OnWords("number", 440, 224).Text("", 0, 0, Looks.BigReward with { Size = NumberSize, Edge = NumberSize * .18f });
        string? spelt = null;
        Node[] letters = [];
        Spell();
        return new WinView
        {
            Node = group,
            Light = light,
            Words = words,
            Letters = Spell,
            Stars = stars,
            Number = number,
            Figure = figure,
            Flash = flash,
            Ring = ring,
            Coins = [jet, .. rain],
        };

        // Upright all heights count from the reels.
        Node At(string name, float wide, float upright) =>
            group.Box(name, 0, 0, 0, 0).Stands(new Place(640, wide, 0, 0), new Place(360, top + upright, 0, 0));

        Node OnWords(string name, float wide, float upright, float wideScale = 1) => words.Box(name, 0, 0, 0, 0).Stands(
            new Place(640 - WideTotal.X, wide - WideTotal.Y, 0, 0, wideScale), new Place(360 - UprightTotal.X, top + upright - UprightTotal.Y, 0, 0));

        // From above the window's corners.
        Particles Rain(int side)
        {
            var corner = new Node(group, "rain") { Window = WindowFit.Top };
            corner.OnForm(upright => corner.Put(
                upright ? new Place(360 + side * 348, -80, 0, 0, .75f) : new Place(640 + side * (580 + screen.World.Screen.Beyond.X), -80, 0, 0)));
            return EffectKit.CoinRain(corner, 140, 2 * grade.Stars - .5f, new Vector2(56, 120), playsAtOnce: false);
        }

        Node[] Spell()
        {
            string text = Wording.Of(grade.Title);
            if (text == spelt)
            {
                return letters;
            }

            spelt = text;
            banner.Child("letters")?.Destroy();
            float width = text.Sum(letter => Width(screen, letter));
            var line = banner.Box("letters", 0, 0, 0, 0).Stands(
                new Place(0, 0, 0, 0, Math.Min(1, WideRoom / width)),
                new Place(0, 0, 0, 0, Math.Min(142 / LetterSize, UprightRoom / width)));
            AddStars(line, stars, width / 2);
            return letters = Letters(line, text, grade.Rim);
        }
    }

    /// <summary>Big gold letters in an arc round the object's middle, each on an object of its own.</summary>
    public static Node[] Letters(Node banner, string text, uint rim = 0xC2379B)
    {
        float whole = text.Sum(letter => Width(banner, letter));
        float x = -whole / 2;
        var letters = new List<Node>();
        foreach (char letter in text)
        {
            float width = Width(banner, letter);
            float place = (x + width / 2) / (whole / 2);
            if (letter != ' ')
            {
                var node = new Node(banner, letter.ToString()) { Position = new(x + width / 2, -24 * place * place), Angle = -9 * place };
                letters.Add(node);
            }

            x += width;
        }

        _ = new SortGroup(banner);

        // All outlines lie under all faces, so that no letter bites into its neighbour.
        Layer(letters, new TextLook(LetterSize, Face.Plain, 46, Drop: 8), 0);
        Layer(letters, new TextLook(LetterSize, Face.Plain, 34, 0xFFFFFF, 0), 1);
        Layer(letters, new TextLook(LetterSize, Face.Gold, 24, rim, 0), 2);
        return [.. letters];
    }

    /// <summary>Adds the machine's figure, which grows and jumps from its foot, behind the letters.</summary>
    private static Node? AddFigure(Node stand, SlotTheme theme)
    {
        if (theme.World.Art.Facts(theme.Game).Mascot is not { } name)
        {
            return null;
        }

        var picture = theme.World.Art[name].Bare;
        float scale = Math.Min(FigureHeight / picture.Height, FigureWidth / picture.Width);
        var figure = new Node(stand, "figure");
        figure.Picture(name, -scale * picture.Width / 2, -scale * picture.Height, scale * picture.Width, scale * picture.Height).Picture = picture;
        return figure;
    }

    private static void AddLight(Node light, int grade)
    {
        float width = 820 + 60 * grade;
        EffectKit.WinLight(light, 0, 0, width, .58f * width);
        EffectKit.WinBeams(light, 0, 0, 1060 + 90 * grade);
        if (grade > 1)
        {
            EffectKit.WinBeams(light, 0, 0, 700 + 70 * grade, .7f, back: true);
        }
    }

    /// <summary>Adds the stars behind the upper edge of the letters: as many on each side of the figure as the grade has, the inner ones larger.</summary>
    private static void AddStars(Node letters, Node[] stars, float half)
    {
        float step = Math.Min(.86f * StarSize, (half - StarsFrom) / (stars.Length / 2 - .5f));
        for (int i = 0; i < stars.Length; i++)
        {
            float x = (StarsFrom + i / 2 * step) * (i % 2 == 0 ? -1 : 1);
            float place = x / half;
            float size = StarSize * (1 - .1f * (i / 2));
            stars[i] = letters.Picture("kit/star", x - size / 2, 24 * place * place - 86 - size / 2, size).Node;
            stars[i].Angle = -16 * place;
        }
    }

    private static float Width(Node banner, char letter) => (letter == ' ' ? .3f : banner.World.Fonts.Advance(letter)) * LetterSize + 9;

    private static void Layer(List<Node> letters, TextLook look, int order)
    {
        foreach (var letter in letters)
        {
            _ = new Label(new Node(letter, "layer") { Order = order }, look) { Text = letter.Name };
        }
    }
}
