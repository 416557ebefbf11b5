namespace BrindleCove.Content.Kit.Sound.Scores;

/// <summary>Beats count from the start of the piece; pitch 60 is c4; loudness runs from 0 to 1.</summary>
public sealed record Note(double Beat, double Beats, int Pitch, double Loudness)
{
    public double End => Beat + Beats;
}

/// <summary>
/// One line of music and its place in the mix. Level is the loudness of the line where it plays, in LUFS; Pan runs from -1 to
/// 1; Room is the share that goes to the echo. A texture colours the harmony and is no voice of its own.
/// </summary>
public sealed record Part(Instrument Instrument, List<Note> Notes, double Level, double Pan = 0, double Room = 0.3, bool IsTexture = false);
