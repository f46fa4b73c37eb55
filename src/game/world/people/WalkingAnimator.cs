namespace Orvanta.People;

/// <summary>What the animator of somebody on their way is told.</summary>
static class WalkingAnimator
{
    extension(Animator animator)
    {
        public bool IsMoving
        {
            get => animator.GetBool("isMoving");
            set => animator.SetBool("isMoving", value);
        }

        /// <summary>Meters a second; 0 until it has been set.</summary>
        public float WalkSpeed
        {
            get => animator.GetFloat("walk_speed");
            set => animator.SetFloat("walk_speed", value);
        }
    }
}
