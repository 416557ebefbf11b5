/*
 * Checks on a MemoryDisk that settings survive a new start and a damaged file. Save passes the
 * settings to the DataFolder and EndFrame brings them to the disk, so both are needed, in this
 * order, before a new store can read them.
 */
using BrindleCove.Engine;
using Xunit;

namespace BrindleCove.Tests.Engine.Storage;

public sealed class SettingsStoreTests
{
    [Fact]
    public void SettingsComeBackAfterAStart()
    {
        var disk = new MemoryDisk();
        var folder = new DataFolder(disk, _ => { });
        var settings = new SettingsStore(folder);
        settings.Set("best", 12);
        settings.Set("speed", 0.1f);
        settings.Set("name", "Ada");
        settings.Set("gone", 1);
        settings.Delete("gone");
        settings.Save();
        folder.EndFrame();

        settings = new SettingsStore(new DataFolder(disk, _ => { }));
        Assert.Equal((12, 0.1f, "Ada"), (settings.GetInteger("best"), settings.GetFloat("speed"), settings.GetText("name")));
        // A value of another kind counts as absent: name holds a text and best an integer, so the
        // given 7 and 3 come back.
        Assert.Equal((7, 3f, "x"), (settings.GetInteger("name", 7), settings.GetFloat("best", 3), settings.GetText("gone", "x")));
        Assert.Equal((true, false), (settings.Has("name"), settings.Has("gone")));
    }

    /// <summary>A setting that comes back as another one is worse than one from yesterday.</summary>
    [Fact]
    public void NoWrongBitIsTakenForTrue()
    {
        var disk = new MemoryDisk();
        var folder = new DataFolder(disk, _ => { });
        var settings = new SettingsStore(folder);
        // Saves twice, so that 11 is there to fall back on when the file with 12 is damaged.
        foreach (var best in new[] { 11, 12 })
        {
            settings.Set("best", best);
            settings.Save();
            folder.EndFrame();
        }
        var whole = disk.Read("Settings.json")!;
        for (var bit = 0; bit < 8 * whole.Length; bit++)
        {
            var damaged = whole.ToArray();
            // Flips a single bit: number 13, for example, is bit 5 of byte 1, with the mask 32.
            damaged[bit / 8] ^= (byte)(1 << bit % 8);
            // Each bit gets its own copy of the disk, so that a rescue in one round can't help or
            // disturb the next.
            var copy = disk.Copy();
            copy.Write("Settings.json", damaged);
            Assert.InRange(new SettingsStore(new DataFolder(copy, _ => { })).GetInteger("best"), 11, 12);
        }
    }
}
