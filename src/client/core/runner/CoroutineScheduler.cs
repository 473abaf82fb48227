/*
 * Runs fibers kept in a doubly linked list, with the newest at its head. Each call of
 * UpdateAllCoroutines stores the frame and time and walks the list once. IsDue decides whether a
 * fiber may go on, and Advance runs it to its next yield, whose value becomes the next wait. A
 * fiber that ends is marked finished, which releases those waiting for it, and is unlinked.
 */
using System.Collections;

namespace Kavora.Client;

/// <summary>Moves its own list of fibers on when its owner tells it to.</summary>
public class CoroutineScheduler(Node node) : Component(node)
{
    private CoroutineNode? _first;
    private int _currentFrame;
    private float _currentTime;

    /// <summary>The fiber takes its first step with the next update.</summary>
    public CoroutineNode? StartCoroutine(IEnumerator? fiber)
    {
        if (fiber is null)
        {
            return null;
        }

        // Added in front of the head, so a fiber started by another during an update is not
        // reached until the next one.
        var added = new CoroutineNode(fiber) { listNext = _first };
        if (_first is not null)
        {
            _first.listPrevious = added;
        }

        _first = added;
        return added;
    }

    public void StopAllCoroutines() => _first = null;

    public void StopSingleCoroutine(string name)
    {
    }

    public bool HasCoroutines() => _first is not null;

    public void UpdateAllCoroutines(int frame, float time)
    {
        _currentFrame = frame;
        _currentTime = time;
        var at = _first;
        while (at is not null)
        {
            // Read before the fiber runs, so that the walk does not depend on what the step does
            // to the list.
            var next = at.listNext;
            if (IsDue(at))
            {
                Advance(at);
            }

            at = next;
        }
    }

    /// <summary>
    /// Clears a wait as soon as it is met, so a true answer must be followed by Advance.
    /// </summary>
    private bool IsDue(CoroutineNode fiber)
    {
        // An update that skips the exact frame still releases the fiber, since any later frame
        // counts as well.
        if (fiber.waitForFrame >= 1 && fiber.waitForFrame <= _currentFrame)
        {
            fiber.waitForFrame = -1;
            return true;
        }

        if (fiber.waitForTime > 0 && fiber.waitForTime <= _currentTime)
        {
            fiber.waitForTime = -1;
            return true;
        }

        if (fiber.waitForCoroutine is { } other)
        {
            if (!other.finished)
            {
                return false;
            }

            fiber.waitForCoroutine = null;
            return true;
        }

        // True for a new fiber, which has no wait set; false while a frame or time is still ahead.
        return fiber.waitForFrame == -1 && fiber.waitForTime == -1;
    }

    private void Advance(CoroutineNode fiber)
    {
        if (!fiber.fiber.MoveNext())
        {
            fiber.finished = true;
            Unlink(fiber);
            return;
        }

        // In frame 7 a null waits for frame 8 and the int 5 for frame 12; a float adds seconds to
        // the current time. Other types, double included, throw. Yielding the null that
        // StartCoroutine returns for a null fiber waits one frame.
        switch (fiber.fiber.Current)
        {
            case null:
                fiber.waitForFrame = 1 + _currentFrame;
                break;
            case int frames:
                fiber.waitForFrame = frames + _currentFrame;
                break;
            case float seconds:
                fiber.waitForTime = seconds + _currentTime;
                break;
            case CoroutineNode other:
                fiber.waitForCoroutine = other;
                break;
            case var other:
                throw new ArgumentException("CoroutineScheduler: Unexpected coroutine yield type: " + other.GetType().Name);
        }
    }

    private void Unlink(CoroutineNode fiber)
    {
        if (ReferenceEquals(_first, fiber))
        {
            _first = fiber.listNext;
        }
        else if (fiber.listPrevious is { } before)
        {
            before.listNext = fiber.listNext;
        }

        // For a removed head listPrevious is null, so the new head gets no predecessor.
        if (fiber.listNext is { } after)
        {
            after.listPrevious = fiber.listPrevious;
        }
    }
}
