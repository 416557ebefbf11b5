using Xunit;

namespace BrindleCove.Tests;

public sealed class HouseTests
{
    [Fact]
    public void Stands() => Assert.Equal(4, 2 + 2);
}
