using BrindleCove.Engine;
using Concentus;
using Concentus.Enums;

namespace BrindleCove.Content.Kit.Sound.Waves;

/// <summary>
/// Writes a wave as Opus in Ogg. Every sound has a run-up that players skip; a loop fills it with its own end, so that the
/// decoder has settled when the first sample is heard.
/// </summary>
public static class OpusWriter
{
    private const int Frame = 960;
    private const int RunUp = 4 * Frame;
    private const int LongestPacket = 1500;

    static OpusWriter() => OpusCodecFactory.AttemptToUseNativeLibrary = false; // the same bytes on every machine

    public static byte[] Write(Wave wave, int kilobits)
    {
        var mono = wave.Left.AsSpan().SequenceEqual(wave.Right);
        var channels = mono ? 1 : 2;
        var encoder = OpusCodecFactory.CreateEncoder(Wave.Rate, channels, OpusApplication.OPUS_APPLICATION_AUDIO);
        encoder.Bitrate = kilobits * 1000;
        encoder.UseVBR = true;
        encoder.Complexity = 10;

        var skip = RunUp + encoder.Lookahead;
        var end = skip + wave.Length;
        var pages = new OggWriter();
        pages.AddHeaders(channels, skip, Wave.Rate, wave.Loops ? OpusFile.LoopRemark : "LOOP=no");
        var input = new float[Frame * channels];
        var packet = new byte[LongestPacket];
        for (var at = 0; at < end; at += Frame)
        {
            for (var i = 0; i < Frame; i++)
            {
                input[i * channels] = Sample(wave, wave.Left, at + i - RunUp);
                if (!mono)
                    input[i * channels + 1] = Sample(wave, wave.Right, at + i - RunUp);
            }
            var size = encoder.Encode(input, Frame, packet, packet.Length);
            pages.Add(packet.AsSpan(0, size), Math.Min(at + Frame, end));
        }
        return pages.Finish();
    }

    private static float Sample(Wave wave, float[] side, int at)
    {
        if (wave.Loops)
            at = (at % side.Length + side.Length) % side.Length;
        return at >= 0 && at < side.Length ? side[at] : 0;
    }
}
