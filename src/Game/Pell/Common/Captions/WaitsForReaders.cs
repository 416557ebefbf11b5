using BrindleCove.Engine;

namespace Pell_Common;

/// <summary>The clips of a cut-scene wait while a caption is being read: nothing may happen behind the reader's back.</summary>
public sealed class WaitsForReaders : LevelComponent
{
    protected override void Frame() => Get<Animator>()?.Waits = Hub.AlphaTextManager is { IsBeingRead: true };
}
