namespace Modules.Platform;

/// <summary>The answer of the geo server, which determines these names.</summary>
sealed class PlaceResponse
{
    public Place? place;
    public Status status;

    public sealed class Place
    {
        public Address? address;
        public double latitude, longitude;
    }

    public sealed class Address
    {
        public string? city, country, country_code, postcode, state;
    }

    public enum Status { NOT_FOUND, SUCCESS, FAILED }
}
