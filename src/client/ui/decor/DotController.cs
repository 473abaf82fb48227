/*
 * Keeps one dot a page in two lists that run side by side: the nodes, and the image on each that
 * changes colour. SetTotalPageCount adds or drops dots at the end of both and centres the row
 * again; SetCurrentPage then only swaps pictures through Put.
 */
using System.Numerics;

namespace Kavora.Client;

/// <summary>A row of dots, one a page; the bright one is the page shown.</summary>
public class DotController(Node node) : Component(node)
{
    public Template<Component>? m_DotPrefab;

    [Scene] public Picture m_DotGray = null!;
    [Scene] public Picture m_DotBright = null!;
    public float spacing = 31;

    private readonly List<Node> _dots = [];
    private readonly List<Image> _dotImage = [];

    public int m_CurrentPage { get; private set; }

    public int m_TotalPageCount => _dotImage.Count;

    public void SetTotalPageCount(int newPageCount)
    {
        if (newPageCount == m_TotalPageCount)
        {
            return;
        }

        // Without a template no dot can be added, and the count stays as it was.
        while (m_TotalPageCount < newPageCount && m_DotPrefab is not null)
        {
            var dot = m_DotPrefab.Copy(Node).Node;
            var images = dot.FindAll<Image>();
            _dots.Add(dot);
            // The second image of a copy is the one that changes, or the first if it is alone; the
            // template needs at least one.
            _dotImage.Add(images[Math.Min(1, images.Count - 1)]);
            Put(_dotImage[^1], m_DotGray);
        }

        while (m_TotalPageCount > newPageCount)
        {
            _dots[^1].Destroy();
            _dots.RemoveAt(_dots.Count - 1);
            _dotImage.RemoveAt(_dotImage.Count - 1);
        }

        if (m_TotalPageCount > 0)
        {
            Put(_dotImage[0], m_DotBright);
        }

        for (int i = 0; i < _dots.Count; i++)
        {
            // Centres the row: three dots at a spacing of 31 stand at -31, 0 and 31.
            _dots[i].LocalPosition = new Vector2(spacing * (i - (_dots.Count - 1) / 2f), 0);
        }
    }

    /// <summary>One before the first page is the last one, and one past the last is the first.</summary>
    public void SetCurrentPage(int newCurrentPage)
    {
        if (m_TotalPageCount == 0)
        {
            return;
        }

        // After the row was shortened the old page may have no dot any more.
        if (m_CurrentPage < m_TotalPageCount)
        {
            Put(_dotImage[m_CurrentPage], m_DotGray);
        }

        // The remainder keeps its sign in C#, hence the addition: of 5 pages, -1 gives 4 and 5
        // gives 0.
        m_CurrentPage = (newCurrentPage % m_TotalPageCount + m_TotalPageCount) % m_TotalPageCount;
        Put(_dotImage[m_CurrentPage], m_DotBright);
    }

    public void SetNextPage() => SetCurrentPage(m_CurrentPage - 1);

    public void SetPreviousPage() => SetCurrentPage(m_CurrentPage + 1);

    private static void Put(Image dot, Picture picture)
    {
        dot.Picture = picture;
        dot.SetNativeSize();
    }
}
