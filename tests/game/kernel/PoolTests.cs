/*
 * Checks InternalPool, which lends and takes back scene objects, and the ObjectPool and
 * GenericPooledController that show models in pooled views. The shared template builds a Row,
 * whose name tells which model it shows. Free objects wait inactive under the container, and the
 * tests follow them through spawning, return and destruction.
 */
using Orvanta.Core;

namespace Orvanta.Game.Tests.Kernel;

public sealed class PoolTests : IDisposable
{
    readonly TestStage studio = new();
    readonly SceneObject container = new("Rows");
    readonly Template template = new("Row", () => new SceneObject { new Row() });

    public PoolTests() => studio.Scene.Add(container);

    public void Dispose() => studio.Dispose();

    sealed class Film : IModel
    {
        public string Id { get; set; } = "";
    }

    sealed class Row : View<Film>
    {
        /// <summary>
        /// Filled by injection, so a value here shows that spawned objects have been injected.
        /// </summary>
        [Inject]
        public Tweens? Tweens { get; private set; }

        protected override void Show(Film? model) => Object.Name = model?.Id ?? "nothing";
    }

    /// <summary>
    /// Three rows stand there first. A size of 2 removes none of them, and a size of 5 adds two.
    /// </summary>
    [Theory]
    [InlineData(2, 3)]
    [InlineData(5, 5)]
    public void Objects_that_stand_there_already_count_towards_the_first_size(int size, int expected)
    {
        for (var i = 0; i < 3; i++)
            container.Add(new SceneObject { new Row() });
        Assert.Equal(expected, new InternalPool<Row>(template, container, size).Size);
        Assert.All(container.Children, row => Assert.False(row.IsActive));
    }

    [Fact]
    public void The_first_free_object_is_lent_and_a_new_one_when_none_is_free()
    {
        var pool = new InternalPool<Row>(template, container, 2);
        var (first, second, third) = (pool.Spawn(), pool.Spawn(), pool.Spawn());
        Assert.Equal(3, pool.Size);
        Assert.True(third.IsActiveAndEnabled);
        Assert.NotNull(third.Tweens);

        // Taken out of the container on purpose: returning the row must put it back under its
        // parent.
        second.Object.SetParent(null);
        pool.Despawn(second);
        pool.Despawn(first);
        Assert.Same(container, second.Object.Parent);
        // The second was returned earlier, yet the first is lent: the place in the pool decides,
        // not the order of return.
        Assert.Same(first, pool.Spawn());
    }

    [Fact]
    public void An_object_destroyed_by_others_is_forgotten()
    {
        var pool = new InternalPool<Row>(template, container, 2);
        var lost = pool.Spawn();
        lost.Object.Destroy();
        // Returning a destroyed object must do no harm. The next spawn takes the other one, and
        // the dead one no longer counts, so the size is 1.
        pool.Despawn(lost);

        pool.Spawn();
        Assert.Equal(1, pool.Size);
        pool.Dispose();
        // Even after Dispose the pool lends a living object, not one it has destroyed.
        Assert.True(pool.Spawn().IsAlive);
    }

    [Fact]
    public void A_view_is_found_and_freed_by_its_very_model()
    {
        var pool = new ObjectPool { prefab = template, pooledParent = container, initialElements = 2 };
        var controller = new GenericPooledController();
        studio.Scene.Add(new SceneObject { pool, controller });
        var (dawn, dusk) = (new Film { Id = "Dawn" }, new Film { Id = "Dusk" });

        var shown = controller.Show(dawn);
        controller.Show(dusk);
        Assert.Equal("Dawn", shown.Object.Name);
        Assert.Same(shown, controller.Find<Film, Row>(film => film.Id == "Dawn"));

        // Film has no equality of its own, so a model is matched by reference. The second call
        // finds nothing left to free and says so.
        Assert.True(controller.FreeView(dawn));
        Assert.False(controller.FreeView(dawn));
        Assert.Null(shown.BaseModel);
        Assert.False(shown.Object.IsActive);
        // Both initial rows were in use, so the one just freed is the only free one and comes
        // back.
        Assert.Same(shown, controller.Show(new Film()));
        // An object that the pool never lent is refused with false.
        Assert.False(pool.Free(new SceneObject()));
    }
}
