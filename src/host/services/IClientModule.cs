namespace Kavora.Host;

/// <summary>The way into a project that the program loads into the client's own context. Each has one, and the program knows no other type of it.</summary>
public interface IClientModule
{
    /// <summary>Makes the project's screens and scenes known by key.</summary>
    void Register(World world);
}
