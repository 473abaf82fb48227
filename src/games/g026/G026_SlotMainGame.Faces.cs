/*
 * Writes the symbols' texts: the wild's word, what gold pots and pig coins are worth, and the sign
 * for extra free games. ReelFaceExtraInfoCheck, hung on every reel as actExtra, sets the text, has
 * PlaceWorth size it and ShowExtraGames show or hide the sign. PlaceWorth also runs for the reels'
 * faces at each layout of the frame, as the row height it reads changes while the reels grow.
 */
using System.Numerics;

namespace Kavora.Games.G026;

/// <summary>What is written on the symbols.</summary>
public sealed partial class G026_SlotMainGame
{
    private const int Gold = 3;
    private const int PigCoin = 4;
    private const int Wild = 5;
    private const int Rubies = 6;
    private const int Sapphires = 7;

    /// <summary>The letters of what symbols are worth, larger than the plates have room for.</summary>
    private static readonly TextLook Worth = new(40, Edge: 8);

    /// <summary>Half the height of what is written; it stays within its row.</summary>
    private const float HalfWorth = 26;

    /// <summary>
    /// ShowExtraGames plays these by name and hides the sign beyond three, so both must change
    /// together.
    /// </summary>
    private static readonly ClipSet Adding = new("extra-games", Hops(1), Hops(2), Hops(3));

    public static bool IsPot(int symbol) => symbol is Gold or Rubies or Sapphires;

    public override void ReelFaceExtraInfoCheck(Text_ReelFace face, Gs.ReelSymbol symbol, int iFaceNum)
    {
        var text = face.m_txtShowString!;
        text.Enabled = symbol.Id == Wild || HasWorth(symbol.Id);
        text.Text = symbol.Id == Wild ? SymbolWords.Wild : text.Enabled ? WorthOf(symbol) : "";
        PlaceWorth(face);
        // Outside free games this passes 0, which hides a sign left from the face's earlier
        // symbol.
        ShowExtraGames((TextDouble_ReelFace)face, HasWorth(symbol.Id) && Hub.bInFreeGame ? new SymbolInfo(symbol.ExtraInfo).FGExtra : 0);
    }

    /// <param name="bFake">The coin only passes by: it is worth some multiple of the value.</param>
    public string CheckCoinNumShow(decimal rDecNum, bool bFake)
    {
        var multiples = Hub.vecFakeNumberMulti;
        return GameTool.ShortCoins(bFake ? rDecNum * multiples[World.Random.Range(0, multiples.Count)] : rDecNum);
    }

    private static bool HasWorth(int symbol) => symbol is Gold or PigCoin;

    /// <summary>As many hops as games are added.</summary>
    private static Clip Hops(int games)
    {
        const float Hop = .3f;
        const float Height = 20 / World.PixelsPerUnit;
        KeyPoint[] up =
        [
            (0, 0),
            .. Enumerable.Range(0, games).SelectMany(hop => (KeyPoint[])[((hop + .5f) * Hop, Height, Ease.Out), ((hop + 1) * Hop, 0, Ease.In)]),
        ];
        // With two games the sign peaks at .15 and .45 s and is down at .6 s; by then the star has
        // turned by 144, which it holds until 2 s.
        return new Clip(
            FormattableString.Invariant($"add-{games}"),
            2,
            true,
            new Track("", Moves.Y, up),
            new Track("star", Moves.Angle, (0, 0), (games * Hop, 72 * games), (2, 72 * games)));
    }

    private string WorthOf(Gs.ReelSymbol symbol)
    {
        var info = new SymbolInfo(symbol.ExtraInfo);
        // Without BonusCoins there is no real amount, so the bet times a random multiple is shown.
        return info.Text("BonusCoins").Length > 0 ? CheckCoinNumShow(info.BonusCoins, false) : CheckCoinNumShow(Hub.RoundBet, true);
    }

    /// <summary>However low the rows are, what is written stays as large as ever. What a coin is worth covers its plate.</summary>
    private void PlaceWorth(Text_ReelFace face)
    {
        var text = face.m_txtShowString!;
        bool hasWorth = HasWorth(face.m_iReelFaceSymbol);
        // Undoes the frame's Squeeze, which shrinks symbols by RowNow / RowHeight: eight rows in a
        // height of 567 are 70.875 each, so stays is about 1.95.
        float stays = G026_ReelFrame.RowHeight / _frame.RowNow;
        float larger = hasWorth ? stays : 1;
        text.Node.Scale = new Vector2(larger / World.PixelsPerUnit);
        if (hasWorth)
        {
            text.Look = Worth;
            text.Node.SizeDelta = new Vector2(156, 100);
            // Lowers the text towards the foot of the row, but only so far that its half height
            // still fits.
            text.Node.LocalPosition = new Vector2(0, -Math.Min(.38f, (_frame.RowNow / 2 - HalfWorth) * larger / World.PixelsPerUnit));
        }
        else if (text.Look.Edge == Worth.Edge)
        {
            text.Look = text.Look with { Edge = -1 };
        }

        if (face.m_iReelFaceSymbol == Wild)
        {
            // Must come before the two lines below: they multiply what is there, and PlaceWorth
            // runs again at each layout, so applied to their own result they would enlarge the
            // word every time.
            face.PlaceText!(Wild);
            text.Look = text.Look with { Size = text.Look.Size * stays };
            text.Node.SizeDelta *= stays;
        }

        if ((face as TextDouble_ReelFace)?.m_Animator?.Node is { } sign)
        {
            sign.Scale = text.Node.Scale;
            sign.LocalPosition = new Vector2(-.67f, .1f) * larger;
        }
    }

    private void ShowExtraGames(TextDouble_ReelFace face, int games)
    {
        if (games is < 1 or > 3)
        {
            face.m_Animator?.Node.Active = false;
            return;
        }

        if (face.m_Animator is null)
        {
            face.m_Animator = AddExtraGames(face);
            // The call in ReelFaceExtraInfoCheck came before this sign existed, so it is repeated
            // to scale and place the sign.
            PlaceWorth(face);
        }

        face.m_txtShowSecondString!.Text = FormattableString.Invariant($"+{games}");
        face.m_Animator.Node.Active = true;
        face.m_Animator.Play(FormattableString.Invariant($"add-{games}"), 0);
    }

    private Animator AddExtraGames(TextDouble_ReelFace face)
    {
        var sign = new Node(face.m_spSymbol.Node.Parent!, "extra-games") { Order = 1000 };
        // The second track in Hops finds the star by this name.
        sign.Picture("kit/star", -36, -36, 72).Node.Name = "star";
        face.m_txtShowSecondString = sign.Text("", 0, 2, new TextLook(38, Edge: 8));
        return new Animator(sign, Adding);
    }

    /// <summary>The games that the pig coins have added fly to the bar's count.</summary>
    private void SendExtraGames()
    {
        var signs = Wins.Cells.Select(cell => ((TextDouble_ReelFace)Wins.FaceAt(cell.Reel, cell.Row)).m_Animator).OfType<Animator>();
        foreach (var (place, sign) in signs.Where(sign => sign.Node.Active).Index())
        {
            // The signs leave one by one: the third after .4 + 2 * .15 = .7 s, within the 2 s that
            // ShowTrigger waits.
            Delay(.4f + .15f * place, () =>
            {
                Hub.flights.Fly(sign.Node.WorldPosition, Bar.m_txtFreeGameTimes.Node.WorldPosition, .7f);
                sign.Node.Active = false;
            });
        }
    }
}
