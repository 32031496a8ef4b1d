/// <summary>Does one dull thing, and looks at nothing.</summary>
internal sealed class TrickPlayer(Side side, Trick trick, Random random)
{
    /// <summary>Seconds since they began, which they do within a second of GO.</summary>
    private float now = -random.NextSingle();

    /// <summary>Once a frame.</summary>
    public void Play()
    {
        foreach (var press in trick.Presses)
        {
            var key = Hands.KeyOf(side, press.Key);
            var isDown = now >= 0 && now % press.Every < press.Length;

            // A turn that begins forgets which keys are held: they are pressed anew.
            if (isDown && !Keyboard.IsDown(key)) Keyboard.Press(key);
            else if (!isDown) Keyboard.Release(key);
        }

        now += Clock.FrameLength;
    }
}
