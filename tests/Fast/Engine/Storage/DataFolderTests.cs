/*
 * Runs DataFolder on a MemoryDisk, and once on a real directory. The disk's Before hook is called
 * ahead of its operations and can throw, which plays a kill or a full disk. The crash test saves
 * frames in PlayUntil, lets the power fail if asked, kills a recovery as well, and then opens the
 * folder afresh to see which frame is left. Each frame writes its own number into its files, so
 * equal numbers mean a whole frame. The folders of a test report to one shared log.
 */
using System.Text;
using BrindleCove.Engine;
using Xunit;

namespace BrindleCove.Tests.Engine.Storage;

public sealed class DataFolderTests
{
    private sealed class Killed : Exception;

    private readonly List<string> log = [];

    /// <summary>
    /// The program dies before each disk operation in turn, while a second frame is saved in the middle of putting the
    /// first in place.
    /// </summary>
    [Theory]
    [InlineData("the program is killed")]
    [InlineData("the power fails")]
    [InlineData("the power fails, only the journal is saved")]
    public void AKillLosesAtMostTheCurrentFrameAndNeverHalfOfIt(string accident)
    {
        // Overlap picks the operation of the settling before which another frame is saved, and
        // death the operation that kills the run.
        for (var overlap = 0; overlap < 12; overlap++)
        {
            // Needs no upper limit: once death lies beyond the last operation, the run ends alive,
            // is still checked, and the loop stops.
            for (var death = 0; ; death++)
            {
                var disk = new MemoryDisk();
                var (saved, settled, died) = PlayUntil(disk, overlap, death);
                var powerFails = accident != "the program is killed";
                // The condition is true for every path, or for all but the .journal files where
                // only the journal is to survive.
                if (powerFails)
                    disk.LosePower(path => accident == "the power fails" || !path.EndsWith(".journal", StringComparison.Ordinal));
                // The second death falls on operation 0 to 8, varied with the two counters instead
                // of a third loop.
                DieWhileRecovering(disk, (overlap + death) % 9);

                var folder = new DataFolder(disk, log.Add);
                var where = $"overlap {overlap}, death {death}";
                var frame = Number(folder, "coins");
                // After a kill, each frame whose EndFrame returned must be there; after a power
                // failure only the settled ones must. A later frame is fine too, if it was
                // complete before the accident.
                Assert.True(frame >= (powerFails ? settled : saved), $"{where}: frame {saved} was saved, {frame} is left");
                Assert.True(frame == Number(folder, "Pell1/levels"), $"{where}: half of a frame");
                // Frames 2, 5 and 8 write this file and the others delete it. With no frame left
                // the number is 0, and the file must be missing as well.
                Assert.True(folder.Exists("every third frame") == (frame % 3 == 2), $"{where}: a file is left or missing");
                Assert.Empty(log);
                if (!died)
                    break;
            }
        }
    }

    private (int Saved, int Settled, bool Died) PlayUntil(MemoryDisk disk, int overlap, int death)
    {
        // The step is -1 outside the settling and otherwise counts the disk operations since it
        // began.
        var (saved, settled, operation, settleStep) = (0, 0, 0, -1);
        var waiting = new Queue<Action>();
        // The folder puts its later work into this queue, so it runs on the test's own thread, at
        // the moment the loop below takes it out.
        var folder = new DataFolder(disk, log.Add, waiting.Enqueue);
        disk.Before = (_, _) =>
        {
            // Frame comes back to this hook through its own disk operations. The step has already
            // moved past overlap by then, so it doesn't start another frame.
            if (settleStep >= 0 && settleStep++ == overlap)
                Frame();
            if (operation++ == death)
                throw new Killed();
        };

        try
        {
            for (var round = 0; round < 3; round++)
            {
                Frame();
                Frame();
                // Only what was saved before the settling counts as settled. With overlap 0, the
                // first round saves 1 and 2, and 3 comes in between: settled becomes 2, saved 3.
                var before = saved;
                settleStep = 0;
                while (waiting.TryDequeue(out var settle))
                    settle();
                settleStep = -1;
                settled = before;
            }
            return (saved, settled, false);
        }
        catch (Killed)
        {
            return (saved, settled, true);
        }

        void Frame()
        {
            var frame = saved + 1;
            folder.Write("coins", Bytes(frame));
            folder.Write("Pell1/levels", Bytes(frame));
            if (frame % 3 == 2)
                folder.Write("every third frame", Bytes(frame));
            else
                folder.Delete("every third frame");
            folder.EndFrame();
            // Reached only when EndFrame has returned, so a kill inside it leaves the number of
            // the frame before.
            saved = frame;
        }
    }

    private void DieWhileRecovering(MemoryDisk disk, int death)
    {
        disk.Before = (_, _) =>
        {
            if (death-- == 0)
                throw new Killed();
        };
        try
        {
            // Opening the folder is what recovers it. If that takes fewer operations than death,
            // it simply succeeds.
            _ = new DataFolder(disk, log.Add);
        }
        catch (Killed)
        {
            // the next start has to cope with it
        }
        disk.Before = null;
    }

    [Fact]
    public void ReadsSeeTheWritesOfTheSameFrame()
    {
        var disk = new MemoryDisk();
        var folder = new DataFolder(disk, log.Add);
        var coins = 1;
        // The content is not fetched here: the read below gives 2, the value coins has by then.
        // Nothing reaches the commits before EndFrame.
        folder.Write("coins", () => Bytes(coins));
        coins = 2;

        Assert.Equal(2, Number(folder, "coins"));
        Assert.Empty(disk.Files("commits"));
        folder.Delete("coins");
        Assert.False(folder.Exists("coins"));
    }

    [Fact]
    public void AFullDiskLosesNothingOnceThereIsRoomAgain()
    {
        var disk = new MemoryDisk();
        var folder = new DataFolder(disk, log.Add);
        folder.Write("coins", Bytes(1));
        folder.EndFrame();

        disk.Before = (operation, _) => throw new IOException("The disk is full.");
        folder.Write("coins", Bytes(2));
        folder.EndFrame();
        folder.Write("levels", Bytes(2));
        folder.EndFrame();
        // The folder still knows the 2 it could not save, while one opened anew on the same disk
        // finds 1. Two frames have failed by now, but only one message is logged.
        Assert.Equal(2, Number(folder, "coins"));
        Assert.Single(log);
        Assert.Equal(1, Number(new DataFolder(disk, log.Add), "coins"));

        disk.Before = null;
        // These frames write nothing new; they give the folder the occasion to save what is still
        // waiting.
        for (var i = 0; i < 60; i++)
            folder.EndFrame();
        var reopened = new DataFolder(disk, log.Add);
        Assert.Equal((2, 2), (Number(reopened, "coins"), Number(reopened, "levels")));
    }

    [Theory]
    [InlineData("")]
    [InlineData("..")]
    [InlineData("../coins")]
    [InlineData("/etc/coins")]
    [InlineData("a/../../coins")]
    [InlineData("a//coins")]
    [InlineData("a\\coins")]
    [InlineData("C:coins")]
    [InlineData("coins\0")]
    [InlineData("coins ")]
    public void NothingLeadsOutOfTheFolder(string path)
    {
        var disk = new MemoryDisk();
        var folder = new DataFolder(disk, log.Add);
        folder.Write(path, Bytes(1));
        folder.Delete(path);
        folder.EndFrame();

        // A bad path raises no exception in any of these calls. It leaves nothing on the disk and
        // three messages in all.
        Assert.False(folder.Exists(path));
        Assert.Empty(disk.Files("commits"));
        Assert.Equal(3, log.Count);
    }

    [Fact]
    public void ARealFolderKeepsFilesAndLetsOnlyOneGameIn()
    {
        var path = Directory.CreateTempSubdirectory("brindle-cove-").FullName;
        try
        {
            using (var folder = new DataFolder(new FolderDisk(path), log.Add, beside => Task.Run(beside)))
            {
                // A second FolderDisk on the same directory is refused while the first is open, so
                // the using block has to end before the folder is opened again.
                Assert.Throws<SaveFolderException>(() => new FolderDisk(path));
                for (var frame = 1; frame <= 20; frame++)
                {
                    folder.Write("coins", Bytes(frame));
                    folder.Write("Earned Coins/Dots_Data.json", Bytes(frame));
                    folder.EndFrame();
                }
            }

            // Disposed at the end of the try block, and so before the directory is deleted.
            using var reopened = new DataFolder(new FolderDisk(path), log.Add);
            Assert.Equal((20, 20), (Number(reopened, "coins"), Number(reopened, "Earned Coins/Dots_Data.json")));
            Assert.Empty(log);
        }
        finally
        {
            Directory.Delete(path, recursive: true);
        }
    }

    private static byte[] Bytes(int number) => Encoding.UTF8.GetBytes(number.ToString());

    /// <summary>
    /// A missing file reads as 0, which the crash test takes for no frame at all.
    /// </summary>
    private static int Number(DataFolder folder, string path) => int.Parse(folder.Read(path, Encoding.UTF8.GetString) ?? "0");
}
