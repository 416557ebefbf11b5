using BrindleCove.Content.Kit.Sound.Waves;
using MeltySynth;

namespace BrindleCove.Content.Kit.Sound.Scores;

/// <summary>Plays scores and single notes on the recorded instruments. The same seed gives the same performance.</summary>
public static class Orchestra
{
    private const int NoteOn = 0x90, NoteOff = 0x80, Controller = 0xB0, ChangeProgram = 0xC0;
    private const int BankController = 0, ExpressionController = 11;

    private const double Lead = 0.5; // before the first beat, for those who start early
    private const double Tail = 6;
    private const int Players = 4; // at once: each needs 100 MB for a minute of music

    private readonly record struct Message(int At, int Command, int First, int Second);

    /// <summary>Every part is brought to its own loudness, so the balance is written in the score and not left to the samples.</summary>
    public static Wave Play(Score score, Reverb reverb, int seed, bool loops)
    {
        var seconds = loops ? score.Seconds : score.Seconds + Tail;
        var dry = new Wave(seconds, loops);
        var send = new Wave(seconds, loops);
        var lines = score.Parts.Select((part, i) => (Part: part, Seed: seed + i)).AsParallel().AsOrdered().WithDegreeOfParallelism(Players)
            .Select(line => (line.Part, Sound: Play(score, line.Part, line.Seed, seconds, loops)));
        foreach (var (part, sound) in lines)
        {
            dry.Add(sound, pan: part.Pan);
            send.Add(sound, gain: part.Room, pan: part.Pan / 2);
        }
        return dry.Add(reverb.Of(send));
    }

    /// <summary>One note without echo.</summary>
    public static Wave Strike(Instrument instrument, int pitch, double seconds, double loudness = 0.7, double ring = 1.5) =>
        Render(instrument, [new(0, NoteOn, pitch, Midi(loudness)), new(Wave.Samples(seconds), NoteOff, pitch, 0)], seconds + ring).Fade(0, ring / 2);

    private static Wave Play(Score score, Part part, int seed, double seconds, bool loops)
    {
        var line = Render(part.Instrument, Perform(score, part, new Random(seed)), Lead + score.Seconds + Tail);
        var sound = loops ? new Wave(seconds, loops).Add(line, seconds - Lead) : line.Cut(Lead, seconds);
        sound.HighPass(part.Instrument.Lowest < 40 ? 30 : 90).LowPass(part.Instrument.Soft);
        return sound.Gain(part.Level - Loudness.Of(sound));
    }

    // What a player adds to the notes: small errors in time and strength, and a swell through each phrase of four bars.
    private static List<Message> Perform(Score score, Part part, Random random)
    {
        var messages = new List<Message>();
        var phrase = 4.0 * score.BeatsPerBar;
        foreach (var note in part.Notes)
        {
            var swell = 0.1 * Math.Sin(Math.PI * (note.Beat % phrase / phrase)) + (note.Beat % score.BeatsPerBar == 0 ? 0.04 : 0);
            var start = Time(note.Beat) - part.Instrument.Ahead + 0.016 * random.NextDouble();
            var end = Time(note.End) + part.Instrument.Ring;
            if (part.Notes.Find(other => other.Pitch == note.Pitch && other.Beat > note.Beat) is { } again)
                end = Math.Min(end, Time(again.Beat) - part.Instrument.Ahead - 0.01); // or it would silence the new note
            messages.Add(new(Wave.Samples(start), NoteOn, note.Pitch, Midi(note.Loudness + swell + 0.06 * (random.NextDouble() - 0.5))));
            messages.Add(new(Wave.Samples(end), NoteOff, note.Pitch, 0));
            if (part.Instrument.Breathes)
                messages.AddRange(Breath(start, end));
        }
        return messages;

        // A phrase hurries a little in the middle and takes its time at both ends.
        double Time(double beat) => Lead + (beat + 0.12 * Math.Sin(Math.Tau * beat / phrase)) * 60 / score.Tempo;
    }

    private static IEnumerable<Message> Breath(double start, double end)
    {
        for (var t = 0.0; t < end - start; t += 0.02)
        {
            var strength = 0.72 + 0.28 * Math.Sin(Math.PI * Math.Pow(t / (end - start), 0.7));
            yield return new(Wave.Samples(start + t), Controller, ExpressionController, Midi(strength));
        }
    }

    private static Wave Render(Instrument instrument, List<Message> messages, double seconds)
    {
        var player = new Synthesizer(InstrumentSet.For(instrument), new SynthesizerSettings(Wave.Rate) { EnableReverbAndChorus = false, MaximumPolyphony = 128 });
        player.ProcessMidiMessage(0, Controller, BankController, instrument.Bank);
        player.ProcessMidiMessage(0, ChangeProgram, instrument.Program, 0);

        var wave = new Wave(seconds);
        var done = 0;
        foreach (var message in messages.OrderBy(message => message.At).ThenBy(message => message.Command))
        {
            PlayTo(Math.Min(message.At, wave.Length));
            player.ProcessMidiMessage(0, message.Command, message.First, message.Second);
        }
        PlayTo(wave.Length);
        return wave;

        void PlayTo(int end)
        {
            player.Render(wave.Left.AsSpan(done, end - done), wave.Right.AsSpan(done, end - done));
            done = end;
        }
    }

    private static int Midi(double share) => (int)Math.Clamp(share * 127, 1, 127);
}
