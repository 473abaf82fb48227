/*
 * Takes the C# blocks out of a documentation page and compiles them together in memory, so that
 * the page cannot fall behind the code it describes without a failing test.
 */
using System.Text.RegularExpressions;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;

namespace Kavora.Tests.Games;

/// <summary>The page with which a new machine begins.</summary>
public sealed class AddAGameTests
{
    private const string Page = "docs/add-a-game.md";

    /// <summary>What the projects import into which its files go.</summary>
    private const string Imports = """
        global using System;
        global using System.Collections.Generic;
        global using System.Linq;
        global using System.Threading.Tasks;
        global using Kavora.Client;
        global using Kavora.Host;
        global using Xunit;
        global using Gs = Pb.GsProtocol;
        """;

    [Fact]
    public void The_machine_on_the_page_compiles_as_it_stands()
    {
        string page = File.ReadAllText(Path.Combine(SourceTree.Root, Page));
        var files = Regex.Matches(page, "(?<=```csharp)\n.*?(?=```)", RegexOptions.Singleline)
            .Select(block => new string('\n', page.AsSpan(0, block.Index).Count('\n')) + block.Value); // so that errors name the page's lines
        // The runtime's list of assemblies, which also names the dependencies of the test program.
        string libraries = (string)AppContext.GetData("TRUSTED_PLATFORM_ASSEMBLIES")!;
        var machine = CSharpCompilation.Create(
            "Kavora.Benchmarks", // whom servers and tests show what is internal
            files.Append(Imports).Select(file => CSharpSyntaxTree.ParseText(file, path: Page)),
            libraries.Split(Path.PathSeparator).Select(library => MetadataReference.CreateFromFile(library)),
            new(OutputKind.DynamicallyLinkedLibrary, nullableContextOptions: NullableContextOptions.Enable));

        // Three blocks and the imports. Without this count, a page in which no block is found
        // would pass.
        Assert.Equal(4, machine.SyntaxTrees.Length);
        Assert.Empty(machine.GetDiagnostics().Where(fault => fault.Severity >= DiagnosticSeverity.Warning));
    }
}
