/*
 * Shows one of several pages and colours the dot of the same index white. Back and Next only
 * change Page, whose setter wraps the number and calls Show, so buttons and other callers take one
 * path. There must be at least as many dots as pages.
 */
using Kavora.Host;

namespace Kavora.Client;

/// <summary>Shows one page at a time; the ends lead to each other.</summary>
public sealed class PagesView : Component
{
    private static readonly Color Dark = Color.Hex(0x6A3FB0);

    private readonly Image[] _dots;
    private int _page;

    public PagesView(Node node, Node[] pages, Image[] dots, Button back, Button next)
        : base(node)
    {
        Pages = pages;
        Back = back;
        Next = next;
        _dots = dots;
        back.AddClick(() => Page--);
        next.AddClick(() => Page++);
        Show();
    }

    public Node[] Pages { get; }

    public Button Back { get; }

    public Button Next { get; }

    public int Page
    {
        get => _page;
        set
        {
            // The second remainder brings negatives into range: with three pages, -1 becomes 2 and
            // 3 becomes 0.
            _page = (value % Pages.Length + Pages.Length) % Pages.Length;
            Show();
        }
    }

    private void Show()
    {
        for (int i = 0; i < Pages.Length; i++)
        {
            Pages[i].Active = i == _page;
            _dots[i].Color = i == _page ? Color.White : Dark;
        }
    }
}
