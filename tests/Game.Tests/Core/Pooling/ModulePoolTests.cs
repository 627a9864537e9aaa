using Brakkel.Engine;
using Modules.General.HelperClasses;
using Modules.General.Pool;
using Obsolete = Modules.General.Obsolete;

namespace Brakkel.Tests;

public class ModulePoolTests : GameTest
{
    readonly SceneObject template = Recipe.From("Ball", static ball => ball.AddComponent<Ball>()).AsTemplate();

    [Fact]
    public void A_returned_unit_comes_out_again_as_new()
    {
        var pool = PoolManager.Instance.Pool;
        SceneObject first = pool.TakeSceneObject(template)!, second = pool.TakeSceneObject(template)!;
        Assert.True(pool.Restore(first));
        Assert.True(pool.Restore(first));
        Assert.False(first.IsActiveInScene);
        Assert.Equal(1, first.GetComponent<Ball>()!.Restored);

        Assert.Same(first, pool.TakeSceneObject(template));
        Assert.True(first.IsActiveInScene);
        Assert.NotSame(first, pool.TakeSceneObject(template));
        Assert.Equal(3, pool.CreatedCount);
        Assert.False(pool.Restore(template));

        Assert.False(pool.Clear(clearWorkList: false));
        Assert.True(pool.Clear(clearWorkList: true));
        Assert.False(second.Exists());
        Assert.Equal(0, pool.CreatedCount);
    }

    [Fact]
    public void Components_and_plain_objects_are_pooled_too()
    {
        var pool = PoolManager.Instance.MakePool("Other");
        var ball = pool.TakeObject<Ball>(template)!;
        Assert.True(pool.Restore(ball));
        Assert.Same(ball, pool.TakeObject<Ball>(template));
        var list = pool.TakeObject<List<int>>("lists")!;
        pool.Restore(list);
        Assert.Same(list, pool.TakeObject<List<int>>("lists"));
    }

    [Fact]
    public void A_full_pool_gives_plain_copies_and_references_notice_reuse()
    {
        var poolable = Recipe.From("Shot", static shot => shot.AddComponent<PoolableObject>().maxPoolSize = 1).AsTemplate();
        SceneObject pooled = ObjectPoolController.Instantiate(poolable), plain = ObjectPoolController.Instantiate(poolable);
        var reference = new PoolableReference<PoolableObject>(pooled.GetComponent<PoolableObject>());
        Assert.NotNull(reference.Get());

        ObjectPoolController.Destroy(pooled);
        Assert.True(pooled.Exists());
        Assert.False(pooled.IsActive);
        Assert.Same(pooled, ObjectPoolController.Instantiate(poolable, new(1, 2, 3)));
        Assert.Equal(new(1, 2, 3), pooled.Transform.Position);
        Assert.Null(reference.Get());

        ObjectPoolController.Destroy(plain);
        Assert.False(plain.Exists());
    }

    [Fact]
    public void A_stack_that_may_not_grow_gives_nothing()
    {
        var pool = new SceneObject("Pool").AddComponent<Obsolete.ObjectPool>();
        Assert.Null(pool.Pop());

        var first = Obsolete.ObjectPoolHelper.Clone(template, autocreatepool: true);
        Obsolete.ObjectPoolHelper.ReturnToPool(first);
        Assert.False(first.IsActive);
        Assert.Same(first, Obsolete.ObjectPoolHelper.Clone(template));
        Assert.NotSame(first, Obsolete.ObjectPoolHelper.Clone(template));
    }

    [Fact]
    public void The_pools_come_back_after_their_manager_has_gone()
    {
        Scenery.Destroy(Obsolete.PoolManager.Instance.SceneObject);
        GameLoop.Frame();
        Assert.True(Obsolete.ObjectPoolHelper.Clone(template, autocreatepool: true).Exists());
    }

    sealed class Ball : Component, IPoolRestorable
    {
        public int Restored;
        public void Restore() => Restored++;
    }
}
