using Google.Protobuf.Reflection;

namespace Kavora.Tests;

/// <summary>Other servers speak these schemas: a moved or lost declaration is lost data.</summary>
public class SchemaTests
{
    private static readonly FileDescriptor[] Files =
    [
        Cs.CommProtocolReflection.Descriptor,
        Gs.GsProtocolReflection.Descriptor,
        Ss.SsProtocolReflection.Descriptor,
        Ts.IapAndroid2Reflection.Descriptor,
        Ts.IapIosReflection.Descriptor,
        Ts.TsProtocolReflection.Descriptor,
        Ts.TsTcpsocketReflection.Descriptor,
    ];

    public static TheoryData<string> FileNames => [.. SchemaOrder.Files.Select(outline => outline.File)];

    [Theory]
    [MemberData(nameof(FileNames))]
    public void File_declares_its_names_in_order(string name)
    {
        var expected = SchemaOrder.Files.Single(outline => outline.File == name);
        var file = Files.Single(descriptor => descriptor.Name == name);

        Assert.Equal(expected.Package, file.Package);
        Assert.Equal(expected.Imports, file.Dependencies.Select(import => import.Name));
        Assert.Equal(expected.Enums, file.EnumTypes.Select(type => type.Name));
        Assert.Equal(expected.Messages, file.MessageTypes.Select(type => type.Name));
    }

    [Fact]
    public void Game_server_schema_holds_every_field()
    {
        var messages = Gs.GsProtocolReflection.Descriptor.MessageTypes.SelectMany(WithNested).ToList();
        var fields = messages.SelectMany(message => message.Fields.InDeclarationOrder()).ToList();
        var kinds = fields
            .CountBy(field => field.IsMap ? "map" : field.FieldType.ToString().ToLowerInvariant())
            .OrderByDescending(kind => kind.Value)
            .ThenBy(kind => kind.Key, StringComparer.Ordinal)
            .Select(kind => $"{kind.Key} {kind.Value}");

        Assert.Equal(
            "message 728, int32 271, string 264, bool 68, uint32 68, enum 47, map 42, int64 13, double 9, uint64 4, bytes 2",
            string.Join(", ", kinds));
        Assert.Equal(264, fields.Count(field => field.IsRepeated && !field.IsMap));
        Assert.Equal(12, messages.Sum(message => message.Oneofs.Count));
        Assert.Equal(310 + 16, messages.Count);
        Assert.Equal(3, messages.Sum(message => message.EnumTypes.Count));
    }

    /// <summary>Entries of maps have no class of their own and are left out.</summary>
    private static IEnumerable<MessageDescriptor> WithNested(MessageDescriptor message) =>
        message.NestedTypes.Where(nested => nested.ClrType != null).SelectMany(WithNested).Prepend(message);
}
