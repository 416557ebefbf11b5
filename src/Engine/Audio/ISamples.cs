namespace BrindleCove.Engine;

/// <summary>What can be heard of a sound, left and right in turn.</summary>
internal interface ISamples
{
    /// <summary>Of the whole sound; none before it was opened.</summary>
    int Count { get; }

    /// <summary>Some from a position on; none if they have yet to be decoded.</summary>
    ReadOnlySpan<float> From(int position);
}
