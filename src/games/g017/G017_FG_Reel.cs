using System.Numerics;

namespace Kavora.Games.G017;

/// <summary>A cog that comes over its cell, with a small reel of numbers in its window.</summary>
public sealed class G017_FG_Reel : Reel
{
    private const float CogSize = 184;
    private const float Window = 62;
    private const float WindowBelow = 20;
    private const float Height = Window / World.PixelsPerUnit;

    private static readonly uint[] Games = [1, 2, 3, 5, 7, 10];

    private readonly Node _freeGamesPrompt;
    private readonly Node _window;

    /// <param name="cell">Stands in the middle of a cell.</param>
    /// <param name="theme">The machine's pictures.</param>
    /// <param name="data">What all cogs share.</param>
    /// <param name="column">The main reel below it.</param>
    /// <param name="games">The number that it will stop on.</param>
    public G017_FG_Reel(Node cell, SlotTheme theme, ReelData data, int column, uint games)
        : base(cell)
    {
        Column = column;
        EffectKit.WinBeams(cell, 0, 0, CogSize * 1.7f, .7f);
        cell.Picture(theme.Own("ember-cog"), -CogSize / 2, -CogSize / 2, CogSize);
        _window = cell.Box("window", -Window / 2, WindowBelow - Window / 2, Window, Window);
        _window.Visible = false;
        var faces = CellKit.Faces(_window, new SymbolSet([.. data.m_vecReelSprite], []), Height);
        m_vecReelFace = [.. faces.Select(ReelBuilder.PlainFace)];
        m_reelData = data;
        m_pbReelSymbolGridle = new Gs.ReelTape { Symbols = { Enumerable.Range(0, 3 * Games.Length).Select(_ => AnyNumber()) } };
        m_vecReelResultSymbol = [AnyNumber(), new Gs.ReelSymbol { Id = Math.Max(0, Array.IndexOf(Games, games)) }];
        _freeGamesPrompt = cell.Text("", 0, 70, new TextLook(24, Edge: 5), fit: 160).Says(games == 1 ? "slot_free_games_one" : "slot_free_games").Node;
        _freeGamesPrompt.Active = false;
    }

    public int Column { get; }

    public static ReelData Settings(Node node, SlotTheme theme)
    {
        var numbers = Games.Select(count => theme.Symbol(FormattableString.Invariant($"games-{count}"), Window * 1.9f));
        return ReelBuilder.Fill(new ReelData(node), numbers, Height, 0, ReelPace.Normal with { Loop = .2f });
    }

    /// <summary>No number is seen before it turns, lest it be read as the result.</summary>
    public override void ReelStart()
    {
        _window.Visible = true;
        base.ReelStart();
    }

    public void ShowPrompt()
    {
        _freeGamesPrompt.PopIn();
        World.Tweens.Stretch(Node, new Vector2(1.15f), .12f).Loops(2, true);
    }

    private Gs.ReelSymbol AnyNumber() => new() { Id = World.Random.Range(0, Games.Length) };
}
