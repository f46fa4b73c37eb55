namespace Orvanta.Engine.Synthesis;

/// <summary>
/// A piece of music. It is never held whole: while one piece of it sounds, the next is made in the background, so a song
/// starts at once and takes no more memory than a second of sound.
/// </summary>
sealed class SongClip(string name, float length, Note[] notes) : AudioClip(name, length)
{
    const int PieceSize = 700 * Tone.BlockSize * 2;

    readonly int pieces = (int)Math.Ceiling(length * SampleRate * 2 / PieceSize);

    internal override IClipReader Open(bool loop) => new Reader(notes, pieces, loop);

    private protected override float[] Render(int frames)
    {
        var stereo = new float[Performance.WholeBlocks(frames) * 2];
        new Performance(notes).Render(stereo);
        return stereo[..(frames * 2)];
    }

    sealed class Reader : IClipReader
    {
        readonly Note[] notes;
        readonly int pieces;
        readonly bool loop;

        Performance performance;
        Task making;
        float[] current = new float[PieceSize];
        float[] coming = new float[PieceSize];
        int position = PieceSize;
        int made;
        int played;

        internal Reader(Note[] notes, int pieces, bool loop)
        {
            (this.notes, this.pieces, this.loop) = (notes, pieces, loop);
            performance = new(notes);
            making = Task.Run(Make);
        }

        public bool Read(Span<float> stereo)
        {
            while (stereo.Length > 0 && (position < PieceSize || TurnOver()))
            {
                var count = Math.Min(stereo.Length, PieceSize - position);
                current.AsSpan(position, count).CopyTo(stereo);
                stereo = stereo[count..];
                position += count;
            }

            stereo.Clear();
            return loop || played < pieces || position < PieceSize;
        }

        /// <summary>Goes on with the next piece. While that is not ready the music holds its breath rather than the device.</summary>
        bool TurnOver()
        {
            if (!making.IsCompletedSuccessfully || (played == pieces && !loop))
                return false;

            (current, coming) = (coming, current);
            position = 0;
            played++;
            making = Task.Run(Make);
            return true;
        }

        void Make()
        {
            if (made == pieces)
                (performance, made) = (new(notes), 0);

            performance.Render(coming);
            made++;
        }
    }
}
