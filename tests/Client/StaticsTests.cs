/*
 * Checks that no static field of the client's assemblies still leads to an object of a world once
 * a run is over. The test plays a whole run, disposes it, opens a second one that is not started
 * and then searches. WayToSomeWorld seeds a queue with the values of static fields and follows
 * instance fields breadth first, with Add as the gate that drops dead ends and repeats. The answer
 * is the path of field names to the first world object met, or null.
 */
using System.Reflection;
using Kavora.Client;
using Kavora.Host;
using Kavora.Play;

namespace Kavora.Tests.Client;

/// <summary>What a run leaves behind in the statics of the client and its games.</summary>
[Collection("client")]
public sealed class StaticsTests
{
    private const BindingFlags Own = BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    private readonly HashSet<object> _seen = new(ReferenceEqualityComparer.Instance);
    private readonly Queue<(object Holder, string Way)> _open = new();

    [Fact]
    public void The_next_run_reaches_nothing_of_the_last_one()
    {
        using (var run = new AppRun())
        {
            run.Start();
            run.ReachLobby();
            // The closure registered below holds this node, so a registration that outlives the
            // run would be a way to the world.
            var held = run.Client.NewNode();
            CallBackTool.RegisterStringCallBack("held", text => held.Name = text);
        }

        using var next = new ClientRun(starts: false);
        Assert.Null(WayToSomeWorld());
    }

    /// <summary>Such as "IAPManager.Instance._extensionProvider": whoever still holds an object of a world, by all fields on the way there.</summary>
    private string? WayToSomeWorld()
    {
        // The statics of open generic types have no value to read, so these types are left out.
        var types = ClientModules.Projects.SelectMany(project => project.GetTypes()).Where(type => !type.ContainsGenericParameters);
        foreach (var field in types.SelectMany(type => type.GetFields(BindingFlags.Static | Own)).Where(field => !field.IsLiteral))
        {
            Add(field.GetValue(null), field.DeclaringType!.Name, field);
        }

        while (_open.TryDequeue(out var next))
        {
            var (holder, way) = next;
            if (holder is World or Node or Component)
            {
                return way;
            }

            foreach (object? item in holder as Array ?? Array.Empty<object>())
            {
                Add(item, way);
            }

            // Own includes DeclaredOnly, so private fields of base classes are met only by
            // climbing the chain.
            for (var type = holder.GetType(); type is not null; type = type.BaseType)
            {
                foreach (var field in type.GetFields(BindingFlags.Instance | Own))
                {
                    Add(field.GetValue(holder), way, field);
                }
            }
        }

        return null;
    }

    private void Add(object? value, string way, FieldInfo? field = null)
    {
        // The element type is tested as well, so a byte[] is dropped like a byte.
        if (value is null or string or Enum or MemberInfo or Assembly or Module or Pointer || value.GetType() is var type && (type.GetElementType() ?? type).IsPrimitive)
        {
            return;
        }

        if (_seen.Add(value))
        {
            // An auto property's field "<Instance>k__BackingField" splits into "", "Instance" and
            // the suffix, and is shown as Instance.
            string name = field?.Name.Split('<', '>') is [_, var property, "k__BackingField"] ? property : field?.Name ?? "";
            _open.Enqueue((value, name.Length > 0 ? $"{way}.{name}" : way));
        }
    }
}
