using BrindleCove.Engine;
using Xunit;

namespace BrindleCove.Tests;

public sealed class SceneEventTests
{
    [Fact]
    public void ListenersRunInTheirOrderAndChangesCountFromTheNextCall()
    {
        var log = new List<string>();
        var happened = new SceneEvent();
        happened.Add(A);
        happened.Add(B);
        happened.Add(A);
        Raise("a", "b", "a");
        Raise("a", "b", "a", "c");
        happened.Remove(A);
        Raise("b", "a", "c", "c");
        happened.RemoveAll();
        Assert.False(happened.HasListeners);
        Raise();

        void A() => log.Add("a");
        void C() => log.Add("c");
        void B()
        {
            log.Add("b");
            happened.Add(C);
        }

        void Raise(params string[] expected)
        {
            log.Clear();
            happened.Raise();
            Assert.Equal(expected, log);
        }
    }
}
