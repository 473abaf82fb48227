namespace Kavora.Client;

public static class ArrayExtensionMethod
{
    /// <summary>Moves an element to another place; the elements in between shift by one.</summary>
    public static void Move<T>(this T[] array, int oldIndex, int newIndex)
    {
        if (oldIndex == newIndex)
        {
            return;
        }

        var moved = array[oldIndex];
        _ = array[newIndex];
        if (oldIndex < newIndex)
        {
            Array.Copy(array, oldIndex + 1, array, oldIndex, newIndex - oldIndex);
        }
        else
        {
            Array.Copy(array, newIndex, array, newIndex + 1, oldIndex - newIndex);
        }

        array[newIndex] = moved;
    }
}
