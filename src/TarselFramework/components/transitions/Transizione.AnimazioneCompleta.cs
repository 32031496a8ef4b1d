public partial class Transizione
{
    /// <summary>One way in or out. What has no part stays as it is.</summary>
    public sealed class AnimazioneCompleta
    {
        /// <summary>Factors of the object's own scale.</summary>
        public AnimationPart<Vector3>? scala { get; set; }

        /// <summary>Degrees about each axis, from the object's own rotation.</summary>
        public AnimationPart<Vector3>? rotazione { get; set; }

        /// <summary>Distance from the object's own place.</summary>
        public AnimationPart<Vector3>? motion { get; set; }

        /// <summary>Factor of the object's own opacity.</summary>
        public AnimationPart<float>? opacity { get; set; }

        /// <summary>Starts after its delay.</summary>
        public AnimationPart<JTransition.SoundParameters>? suono { get; set; }

        /// <summary>Pops up, a little too large at first.</summary>
        public static AnimazioneCompleta Appearance() => new()
        {
            scala = new AnimationPart<Vector3>(new Vector3(0.4f), 0.24f, curva: CurvaAnimazione.BackOut()),
            opacity = new AnimationPart<float>(0, 0.1f),
        };

        public static AnimazioneCompleta Disappearance() => new()
        {
            scala = new AnimationPart<Vector3>(new Vector3(0.4f), 0.16f, curva: CurvaAnimazione.Esponenziale()),
            opacity = new AnimationPart<float>(0, 0.08f, 0.08f),
        };

        /// <summary>Seconds until the last part has ended.</summary>
        public static float TempoAnimazioneTotale(AnimazioneCompleta animazione) => new[]
        {
            animazione.scala?.tempoTotale, animazione.rotazione?.tempoTotale, animazione.motion?.tempoTotale,
            animazione.opacity?.tempoTotale, animazione.suono?.tempoTotale,
        }.Max() ?? 0;
    }
}
