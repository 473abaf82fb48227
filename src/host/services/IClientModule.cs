namespace Kavora.Host;

/// <summary>
/// One of these stands in each project that the program loads into the client's own context. The program knows no other type of it.
/// </summary>
public interface IClientModule
{
    /// <summary>Makes its screens and scenes known by key.</summary>
    void Register(World world);
}
