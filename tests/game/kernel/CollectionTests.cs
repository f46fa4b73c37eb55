/*
 * Checks three collections: a priority queue, a list whose entries expire, and a binary tree. Each
 * test takes one of them through a sequence in which later checks depend on earlier changes.
 */
using orvanta.coreserver.controllers;
using Orvanta.Core;

namespace Orvanta.Game.Tests.Kernel;

public class CollectionTests
{
    [Fact]
    public void A_queue_hands_out_the_first_in_order_whatever_came_first()
    {
        var numbers = Enumerable.Range(0, 200).ToArray();
        var shuffled = numbers.ToArray();
        // The fixed seed gives the same shuffle in each run, so a failure can be repeated.
        new Random(1).Shuffle(shuffled);
        var queue = new Orvanta.Core.PriorityQueue<int>((a, b) => a - b, 0).EnqueueArray(shuffled);

        Assert.Equal(numbers, queue.ToArray());
        // Reading the queue as an array has left it whole, since 0 is still the first to come out.
        Assert.Equal(0, queue.Dequeue());
        Assert.Equal(1, queue.Peek());
        queue.Clear();
        Assert.True(queue.IsEmpty());
        Assert.Equal("[1,3,5]", queue.EnqueueArray([5, 1, 3]).ToString());
    }

    sealed class Clock : ITimeProvider
    {
        public int Time { get; set; } = 100;
    }

    [Fact]
    public void Fetched_data_stays_good_for_its_time_and_is_in_part_at_first()
    {
        var clock = new Clock();
        var list = new ExpirablePartialUniqueList<string>(clock, 60) { "clan" };
        Assert.True(list.IsPartial("clan"));
        list.SetAsComplete("clan");

        // Added at 100 with a lifetime of 60, the entry is still good at 159 and expired at
        // exactly 160.
        clock.Time = 159;
        Assert.False(list.IsExpired("clan"));
        clock.Time = 160;
        Assert.True(list.IsExpired("clan"));
        // An update starts the 60 afresh and keeps the entry complete.
        list.SetAsUpdated("clan");
        Assert.Equal((60, true), (list.CalculateTimeToExpire("clan"), list.IsComplete("clan")));

        Assert.Equal("Element clan is already present in list.", Assert.Throws<DuplicateItemException>(() => list.Add("clan")).Message);
        // Replacing by index brings in a new entry that is partial again, and the old name is
        // gone.
        list[0] = "other clan";
        Assert.Equal((1, true, false), (list.Count, list.IsPartial("other clan"), list.Contains("clan")));
        list[0] = "clan";
        Assert.True(list.Remove("clan"));
        Assert.Equal(
            "Element clan is not present in collection.", Assert.Throws<ItemNotFoundException>(() => list.IsExpired("clan")).Message);
    }

    [Fact]
    public void A_tree_keeps_its_order_whatever_is_taken_out()
    {
        var tree = new BinaryTree<int>();
        int[] numbers = [5, 3, 8, 7, 9, 1, 4];
        foreach (var number in numbers)
            tree.Insert(number);
        Assert.Equal("Duplicated item 8", Assert.Throws<DuplicateItemException>(() => tree.Insert(8)).Message);

        // At this point 8 has the children 7 and 9, and 5 is the root with both sides filled, so
        // both removals have to join two subtrees.
        tree.Remove(8);
        tree.Remove(5);
        Assert.Equal("Not found8", Assert.Throws<ItemNotFoundException>(() => tree.Remove(8)).Message);
        // A missing number is answered with 0, the default of int, not with an exception as in
        // Remove.
        Assert.Equal((0, 7, 9), (tree.Find(8), tree.Find(7), tree.FindMax()));

        var sorted = new List<int>();
        // Takes out the smallest until nothing is left, which shows both the order and that no
        // number was lost.
        for (; !tree.IsEmpty; tree.RemoveMin())
            sorted.Add(tree.FindMin());
        Assert.Equal([1, 3, 4, 7, 9], sorted);
        Assert.Equal(0, tree.Count());
    }
}
