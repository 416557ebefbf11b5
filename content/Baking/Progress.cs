namespace BrindleCove.Content.Baking;

/// <summary>Shows how far a long work is: a bar in a terminal, now and then a line in a log.</summary>
public sealed class Progress
{
    private const int BarWidth = 30;
    private const int LinesInLog = 10;

    private readonly string what;
    private readonly int total;
    private readonly TextWriter output;
    private readonly bool isTerminal;
    private readonly Lock turn = new();
    private int done;

    public Progress(string what, int total, TextWriter output, bool isTerminal)
    {
        (this.what, this.total, this.output, this.isTerminal) = (what, total, output, isTerminal);
        if (isTerminal)
            DrawBar("");
    }

    /// <summary>One more is done. May be called from any thread.</summary>
    public void Step(string name)
    {
        lock (turn)
        {
            done++;
            if (isTerminal)
                DrawBar(name);
            else if (done * LinesInLog / total > (done - 1) * LinesInLog / total)
                output.WriteLine($"{what}: {done} of {total}");
        }
    }

    private void DrawBar(string name)
    {
        var filled = BarWidth * done / total;
        var bar = new string('█', filled) + new string('░', BarWidth - filled);
        var rest = done == total ? "\e[K\n" : $"  {name}\e[K";     // \e[K clears what a longer name left
        output.Write($"\r{what} {bar} {done}/{total}{rest}");
        output.Flush();
    }
}
