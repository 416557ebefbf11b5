using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level12;

/// <summary>A woollen hat that is pulled over something round.</summary>
internal sealed class HatPanel : ItemPanel
{
    protected override void Arrange(Scenery s)
    {
        s.Apart("dome-from-the-hat", p => p.Put(LibraryThings.Dome, 630, 690, 330, Footing.Lying));
        s.Apart("hat-over-the-dome", p => p.Put(LibraryThings.WoollenHat, 630, 740, 590, Footing.Lying));
    }
}
